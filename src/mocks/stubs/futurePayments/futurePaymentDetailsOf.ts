import { FuturePaymentDetailsType, FutureScheduledPaymentDetailsType } from '~/api/types/enums';
import {
  type FuturePayment,
  type FuturePaymentDetails,
  FuturePaymentType,
  type FutureScheduledPaymentDetails,
} from '~/api/types/futurePayments';
import { toDateTimeString } from '~/base/helpers/dates';
import { findAccount } from '~/mocks/customer/accounts';
import * as stubs from './futurePaymentDetails';

const Type = FutureScheduledPaymentDetailsType;

const getScheduledDetails = (type: FuturePayment['scheduledPaymentType']) => {
  switch (type) {
    case Type.MONEY_TRANSFER:
      return stubs.futureScheduledMoneyTransferStub;
    case Type.GIRO_PAYMENT:
      return stubs.futureScheduledGiroPaymentStub;
    case Type.FOREIGN_TRANSFER:
      return stubs.futureScheduledForeignPaymentStub;
    case Type.AVTALE_GIRO:
      return stubs.futureScheduledAvtaleiroPaymentStub;
    case Type.PRE_NOTIFICATION: {
      const { scheduledPayment: preNotification } = stubs.futureScheduledPaymentDetail;
      return { type, preNotification };
    }
    default:
      return stubs.futureScheduledPaymentDetail;
  }
};

/** Gives the fields that a record has the values that the list of payments shows. */
const agreeWith = <Details extends object>(details: Details, payment: FuturePayment): Details => {
  const { accountAmount: amount, paymentText: text, paymentDate, accountCombinedKey } = payment;
  const day = toDateTimeString(paymentDate ?? payment.creationDate);
  const createdDay = toDateTimeString(payment.creationDate);
  const known: Record<string, unknown> = {
    ...{ accountCombinedKey, debitor: accountCombinedKey },
    ...{ amount, accountAmount: amount, originalAmount: amount, transactionAmount: amount },
    ...{ transactionText: text, transactionNoteSender: text, pbsCreditorName: text },
    ...{ paymentDate: day, transferDate: day },
    ...{ createdDate: createdDay, creationDate: createdDay },
    debitorAccount: findAccount(accountCombinedKey),
  };
  const entries = Object.entries(details).map(([key, value]) => [key, known[key] ?? value]);
  return Object.fromEntries(entries);
};

const agreeInside = <Details extends object>(details: Details, payment: FuturePayment): Details =>
  Object.fromEntries(
    Object.entries(details).map(([key, value]) => [
      key,
      typeof value === 'object' ? agreeWith(value, payment) : value,
    ]),
  ) as Details;

/** The details of a payment in an account's list. */
export const futurePaymentDetailsOf = (payment: FuturePayment): FuturePaymentDetails => {
  switch (payment.paymentType) {
    case FuturePaymentType.AUTO_GIRO:
      return agreeInside(stubs.autoGiroPaymentStub, payment);
    case FuturePaymentType.BS_AGREEMENT:
      return agreeInside(stubs.bsAgreementStub, payment);
    case FuturePaymentType.REGULAR_PAYMENT:
      return agreeInside(stubs.recurringPaymentStub, payment);
    case FuturePaymentType.RESERVATION:
      return agreeInside(stubs.reservationStub, payment);
    case FuturePaymentType.REPEATING_PENSION:
      return agreeInside(stubs.repeatingPensionStub, payment);
    default: {
      const details: FutureScheduledPaymentDetails = payment.isCombinedPosting
        ? { type: Type.COMBINED_POSTING }
        : getScheduledDetails(payment.scheduledPaymentType);
      return {
        paymentType: FuturePaymentDetailsType.SCHEDULED_PAYMENT,
        scheduledPaymentDetails: agreeInside(details, payment),
      };
    }
  }
};
