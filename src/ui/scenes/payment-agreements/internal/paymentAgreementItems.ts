import { PaymentAgreementType } from '~/api/types/enums';
import type { PaymentAgreement } from '~/api/types/paymentAgreements';

/** What agreements of all types tell of themselves. */
const getPart = (agreement: PaymentAgreement) => {
  switch (agreement.type) {
    case PaymentAgreementType.BS_AGREEMENT:
      return agreement.bsAgreement;
    case PaymentAgreementType.AUTO_GIRO:
      return agreement.autoGiro;
    case PaymentAgreementType.AVTALE_GIRO:
      return agreement.avtaleGiro;
    case PaymentAgreementType.RECURRING_TRANSFER:
      return agreement.recurringTransfer;
    case PaymentAgreementType.REPEATING_PENSION:
      return agreement.repeatingPension;
    case PaymentAgreementType.REPEATING_LOAN:
      return agreement.repeatingLoan;
    default:
      return undefined;
  }
};

/** The account holder's agreement with the bank. */
export const byAgreementCombinedKey = (agreement: PaymentAgreement) =>
  getPart(agreement)?.agreementCombinedKey;

export const getPaymentAgreementPermissions = (agreement: PaymentAgreement) =>
  getPart(agreement)?.permissions ?? [];

type NextPayment = { readonly date?: string; readonly amount: number };

const getNextPayment = (agreement: PaymentAgreement): NextPayment | undefined => {
  switch (agreement.type) {
    case PaymentAgreementType.BS_AGREEMENT: {
      const { payment } = agreement.bsAgreement;
      return { date: payment?.date, amount: payment?.amount?.amount?.decimalValue ?? 0 };
    }
    case PaymentAgreementType.RECURRING_TRANSFER: {
      const { nextPaymentDate, amount } = agreement.recurringTransfer;
      return { date: nextPaymentDate, amount: amount?.amount?.decimalValue ?? 0 };
    }
    case PaymentAgreementType.REPEATING_PENSION: {
      const { nextPaymentDate, amount } = agreement.repeatingPension;
      return { date: nextPaymentDate, amount: amount?.amount?.decimalValue ?? 0 };
    }
    default:
      return undefined;
  }
};

const compareDates = (first?: string, second?: string) => {
  if (!first || !second) {
    return Number(!first) - Number(!second);
  }
  return Date.parse(first) - Date.parse(second);
};

/**
 * What pays next comes first. Agreements that don't tell when they pay keep the bank's order; those that
 * tell nothing at all are left out.
 */
export const sortPaymentAgreementItems = (
  agreements: readonly PaymentAgreement[],
): readonly PaymentAgreement[] =>
  agreements.filter(getPart).sort((first, second) => {
    const [firstPayment, secondPayment] = [getNextPayment(first), getNextPayment(second)];
    return firstPayment && secondPayment
      ? compareDates(firstPayment.date, secondPayment.date) ||
          firstPayment.amount - secondPayment.amount
      : 0;
  });
