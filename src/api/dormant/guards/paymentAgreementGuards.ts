import { hasKey } from '~/api/guards/plainValueGuards';
import { PaymentAgreementType } from '~/api/types/enums';
import type {
  PaymentAgreement,
  PaymentAgreementAutoGiro,
  PaymentAgreementAvtaleGiro,
  PaymentAgreementBs,
  PaymentAgreementRecurringTransfer,
  PaymentAgreementRepeatingLoan,
  PaymentAgreementRepeatingPension,
  RecurringTransferDetails,
  RepeatingLoanDetails,
  RepeatingPensionDetails,
} from '~/api/types/paymentAgreements';

export const isPaymentAgreementBs = (
  agreement: PaymentAgreement,
): agreement is PaymentAgreementBs => agreement.type === PaymentAgreementType.BS_AGREEMENT;

export const isPaymentAgreementAvtaleGiro = (
  agreement: PaymentAgreement,
): agreement is PaymentAgreementAvtaleGiro => agreement.type === PaymentAgreementType.AVTALE_GIRO;

export const isPaymentAgreementAutoGiro = (
  agreement: PaymentAgreement,
): agreement is PaymentAgreementAutoGiro => agreement.type === PaymentAgreementType.AUTO_GIRO;

export const isRecurringTransferItem = (
  agreement: PaymentAgreement,
): agreement is PaymentAgreementRecurringTransfer =>
  agreement.type === PaymentAgreementType.RECURRING_TRANSFER;

export const isPaymentAgreementRepeatingPension = (
  agreement: PaymentAgreement,
): agreement is PaymentAgreementRepeatingPension =>
  agreement.type === PaymentAgreementType.REPEATING_PENSION;

export const isPaymentAgreementRepeatingLoan = (
  agreement: PaymentAgreement,
): agreement is PaymentAgreementRepeatingLoan =>
  agreement.type === PaymentAgreementType.REPEATING_LOAN;

type RepeatingDetails = RecurringTransferDetails | RepeatingLoanDetails | RepeatingPensionDetails;

export const isRecurringTransferItemDetails = (
  details: RepeatingDetails,
): details is RecurringTransferDetails =>
  hasKey(details, 'amount') && hasKey(details, 'originalAmount');

export const isRepeatingLoanItemDetails = (
  details: RepeatingDetails,
): details is RepeatingLoanDetails =>
  hasKey(details, 'amount') && !hasKey(details, 'originalAmount');

export const isRepeatingPensionItemDetails = (
  details: RepeatingDetails,
): details is RepeatingPensionDetails =>
  hasKey(details, 'actualAmount') && hasKey(details, 'transferFrequency');
