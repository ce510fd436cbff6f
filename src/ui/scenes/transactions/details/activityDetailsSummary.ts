/*
 * Finds the title and amount of an activity, whichever kind of record it is. Both exported
 * functions go through summarize, which separates transactions from future payments; the future
 * ones are sorted by guards, and scheduled payments once more by type. Each branch picks the
 * fields that its kind uses for text and amount, so the two cannot come from different places.
 * Details that are missing or not recognised give undefined.
 */
import {
  isFutureAutoGiroPaymentDetails,
  isFutureBsAgreementDetails,
  isFuturePaymentRepeatingPensionDetails,
  isFutureRecurringPaymentDetails,
  isFutureReservationDetails,
  isFutureScheduledPaymentDetails,
} from '~/api/guards/futurePaymentGuards';
import { isTarnTransactionDetail } from '~/api/guards/transactionGuards';
import { FutureScheduledPaymentDetailsType } from '~/api/types/enums';
import type {
  FuturePaymentDetails,
  FutureScheduledPaymentDetails,
} from '~/api/types/futurePayments';
import type { AmountWithCurrency } from '~/api/types/money';
import type { TinkTransactionDetail } from '~/api/types/tink';
import type { TransactionDetail } from '~/api/types/transactions';

/**
 * The first two carry commonData and the last does not, and summarize relies on that difference.
 */
export type ActivityDetailsRecord =
  TransactionDetail | TinkTransactionDetail | FuturePaymentDetails;

/**
 * The text is required, so a kind without a name says so with an empty text, while an undefined
 * summary means that nothing is known. The amount may be missing.
 */
type Summary = { readonly text: string; readonly amount?: AmountWithCurrency };

/**
 * The text is the sender's own note for giro payments, money transfers and AvtaleGiro, and
 * transactionText for pre-notifications and plain payments.
 */
const summarizeScheduledPayment = (payment: FutureScheduledPaymentDetails): Summary | undefined => {
  const Type = FutureScheduledPaymentDetailsType;
  switch (payment.type) {
    // Foreign transfers get an empty title here, but still an amount.
    case Type.FOREIGN_TRANSFER:
      return { text: '', amount: payment.foreignTransfer.originalAmount };
    case Type.GIRO_PAYMENT: {
      const { transactionNoteSender, originalAmount } = payment.giroPayment;
      return { text: transactionNoteSender, amount: originalAmount };
    }
    case Type.MONEY_TRANSFER: {
      const { transactionNoteSender, originalAmount } = payment.moneyTransfer;
      return { text: transactionNoteSender, amount: originalAmount };
    }
    case Type.AVTALE_GIRO: {
      const { transactionNoteSender, originalAmount } = payment.avtaleGiroPayment;
      return { text: transactionNoteSender, amount: originalAmount };
    }
    case Type.PRE_NOTIFICATION: {
      const { transactionText, originalAmount } = payment.preNotification;
      return { text: transactionText, amount: originalAmount };
    }
    // The unknown type keeps its data in scheduledPayment too, so the two share a branch.
    case Type.SCHEDULED_PAYMENT:
    case Type.UNKNOWN: {
      const { transactionText, originalAmount } = payment.scheduledPayment;
      return { text: transactionText, amount: originalAmount };
    }
    // Leaves both title and amount undefined for a type that has no case.
    default:
      return undefined;
  }
};

/**
 * The guards are tried in turn and the first that holds decides. The amount field differs by kind:
 * amount for an agreement, originalAmount for a reservation or AutoGiro, transactionAmount for
 * recurring payments and pensions.
 */
const summarizeFuturePayment = (details: FuturePaymentDetails): Summary | undefined => {
  if (isFutureScheduledPaymentDetails(details)) {
    return summarizeScheduledPayment(details.scheduledPaymentDetails);
  }
  if (isFutureBsAgreementDetails(details)) {
    return { text: details.bsAgreement.pbsCreditorName, amount: details.bsAgreement.amount };
  }
  if (isFutureReservationDetails(details)) {
    const { transactionText, originalAmount } = details.reservation;
    return { text: transactionText, amount: originalAmount };
  }
  if (isFutureRecurringPaymentDetails(details)) {
    const { transactionText, transactionAmount } = details.recurringPayment;
    return { text: transactionText, amount: transactionAmount };
  }
  if (isFuturePaymentRepeatingPensionDetails(details)) {
    return { text: '', amount: details.repeatingPension.transactionAmount };
  }
  // The last guard has no fallback behind it, so a kind that none of them knows ends as undefined.
  return isFutureAutoGiroPaymentDetails(details)
    ? { text: '', amount: details.autoGiro.originalAmount }
    : undefined;
};

/**
 * Accepts undefined so that screens can call it while their query is still running.
 */
const summarize = (details: ActivityDetailsRecord | undefined): Summary | undefined => {
  if (!details) {
    return undefined;
  }
  // This one key narrows the union. A future payment that gained a commonData field would be read
  // as a transaction.
  if (!('commonData' in details)) {
    return summarizeFuturePayment(details);
  }
  const { transactionText, transactionAmount } = details.commonData;
  // Only Tarn transactions can have a customized text; for Tink the guard makes this false. An
  // empty text also falls through, so 'Rent' over 'Transfer 12' gives 'Rent', while '' gives
  // 'Transfer 12'.
  const ownText = isTarnTransactionDetail(details) && details.commonData.customizedText;
  return { text: ownText || transactionText, amount: transactionAmount };
};

/** What an activity is called; the empty text for kinds that have no name. */
export const getActivityDetailsText = (details: ActivityDetailsRecord | undefined) =>
  summarize(details)?.text;

/**
 * Undefined can mean missing details, an unknown kind or a kind whose amount is not set; callers
 * cannot tell which.
 */
export const getActivityDetailsAmount = (details: ActivityDetailsRecord | undefined) =>
  summarize(details)?.amount;
