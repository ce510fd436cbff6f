/*
 * Builds the detail rows of a scheduled payment that has not been carried out yet. The exported
 * function looks at the type of the details and hands the matching payload to one builder, and
 * each builder lists its rows in a fixed order from shared pieces for dates, accounts and signing.
 * Foreign transfers go to builders of their own, which also need the labels. A row pairs a label
 * key with a value, and the value may be false, undefined or empty when the payment has nothing to
 * tell, so builders list their rows without branching.
 */
import { isFutureOutgoingForeignTransferDetails } from '~/api/guards/futurePaymentGuards';
import { FutureScheduledPaymentDetailsType } from '~/api/types/enums';
import type {
  FutureAvtaleGiroPayment,
  FutureGiroPayment,
  FutureMoneyTransfer,
  FutureScheduledPayment,
  FutureScheduledPaymentDetails,
} from '~/api/types/futurePayments';
import type { AmountWithCurrency } from '~/api/types/money';
import { NOCountryDescription } from '~/content/formatting/NOCountryDescription';
import {
  type DetailFormats,
  type DetailLabels,
  type DetailRow,
  getSenderLines,
  getSigningRows,
  isCompleteAccount,
} from './detailFormats';
import {
  getIncomingForeignTransferRows,
  getOutgoingForeignTransferRows,
} from './foreignTransferRows';

/**
 * The part that the payment kinds here have in common. The date of payment is left out because
 * money transfers call it transferDate and the others paymentDate, so it is passed beside this.
 */
type Payment = {
  readonly createdDate: string;
  readonly accountAmount?: AmountWithCurrency;
  readonly originalAmount?: AmountWithCurrency;
};

/**
 * The original amount gets a text only if its currency differs from that of the account amount.
 * With 100 EUR drawn as 746 DKK the row holds the formatted euro amount; with DKK on both sides,
 * or with both amounts missing, the comparison gives false and the row has no value. If only the
 * account amount is missing, the currencies count as different and the original amount is
 * formatted.
 */
const getFirstRows = (
  paymentDate: string,
  { createdDate, accountAmount, originalAmount }: Payment,
  formats: DetailFormats,
): DetailRow[] => [
  ['futureDetailsPaymentDate', formats.date(paymentDate)],
  ['futureDetailsCreatedDate', formats.date(createdDate)],
  [
    'futureDetailsOriginalAmount',
    accountAmount?.currencyCode !== originalAmount?.currencyCode && formats.amount(originalAmount),
  ],
];

/**
 * Both rows are returned even without a debitor account. The number is then the missing account
 * itself and the name is undefined, so nothing is formatted from an absent account.
 */
const getDebitorRows = (
  { debitorAccount }: Pick<FutureScheduledPayment, 'debitorAccount'>,
  formats: DetailFormats,
): DetailRow[] => [
  ['futureDetailsDebitorAccountNumber', debitorAccount && formats.account(debitorAccount)],
  ['futureDetailsDebitorAccountName', debitorAccount?.accountName],
];

/**
 * An incomplete account gives false as the value, so half an account number never reaches the
 * formatter.
 */
const getCreditorRow = (
  { creditAccount }: Pick<FutureScheduledPayment, 'creditAccount'>,
  formats: DetailFormats,
): DetailRow => [
  'futureDetailsCreditorAccountNumber',
  isCompleteAccount(creditAccount) && formats.account(creditAccount),
];

/** Norwegian payees, whatever the customer's country. */
const getNorwegianNumberRow = (giroNumber: string | undefined): DetailRow => [
  'futureDetailsCreditorAccountNumber',
  giroNumber && NOCountryDescription.formatAccountNumber(giroNumber),
];

/**
 * Serves both the plain scheduled payment and the unknown type, so it covers the widest set of
 * optional fields and relies on absent ones giving rows without a value.
 */
const getPaymentRows = (payment: FutureScheduledPayment, formats: DetailFormats): DetailRow[] => [
  ...getFirstRows(payment.paymentDate, payment, formats),
  ...getDebitorRows(payment, formats),
  getCreditorRow(payment, formats),
  getNorwegianNumberRow(payment.giroNumber),
  ...getSigningRows(payment.signingInformation),
  ['futureDetailsMessageToReceiver', payment.messageToReceiver],
  ['futureDetailsTransactionText', payment.transactionText],
  ['futureDetailsBankReference', payment.bankReference],
  ['futureDetailsLongAdvisText', payment.longAdvisText],
];

/**
 * The receiver's message and the long advice share their texts, so the two rows must be changed
 * together.
 */
const getMoneyTransferRows = (
  transfer: FutureMoneyTransfer,
  formats: DetailFormats,
): DetailRow[] => {
  // The long advice stands in as the message when there is no note to the receiver, and gets its
  // own row only when there is one. Note 'Tak' with advice 'Invoice 12' fills both rows; an empty
  // note puts 'Invoice 12' in the message row and leaves the advice row empty, so the same text is
  // not shown twice.
  const { transactionNoteReceiver, longAdvisText } = transfer;
  return [
    ...getFirstRows(transfer.transferDate, transfer, formats),
    ...getDebitorRows(transfer, formats),
    getCreditorRow(transfer, formats),
    ...getSigningRows(transfer.signingInformation),
    ['futureDetailsTransactionText', transfer.transactionNoteSender],
    ['futureDetailsMessageToReceiver', transactionNoteReceiver || longAdvisText],
    ['futureDetailsCreditorReference', transfer.creditorReference],
    ['futureDetailsEndToEndReference', transfer.endToEndReference],
    ['futureDetailsLongAdvisText', transactionNoteReceiver && longAdvisText],
  ];
};

/**
 * Reads from two levels: the slip's own fields come from giroData, while dates, accounts, sender
 * and signing come from the payment around it.
 */
const getGiroPaymentRows = (payment: FutureGiroPayment, formats: DetailFormats): DetailRow[] => {
  const { giroData } = payment;
  return [
    ...getFirstRows(payment.paymentDate, payment, formats),
    ...getDebitorRows(payment, formats),
    ['futureDetailsSenderNameAndAddress', getSenderLines(payment)],
    ['futureDetailsCreditorName', payment.receiverName],
    ['futureDetailsGiroNumber', giroData.giroNumber, true],
    ['futureDetailsGiroType', giroData.giroType],
    ['futureDetailsOcr', giroData.ocr],
    ['futureDetailsMessageToReceiver', giroData.advisText],
    ['futureDetailsKid', giroData.kid],
    ...getSigningRows(payment.signingInformation),
    ['futureDetailsTransactionText', payment.transactionNoteSender],
    ['futureDetailsBankReference', payment.bankReference],
  ];
};

/**
 * Takes only the debitor's name and not the number, which is why it does not use getDebitorRows.
 */
const getAvtaleGiroRows = (
  payment: FutureAvtaleGiroPayment,
  formats: DetailFormats,
): DetailRow[] => [
  ...getFirstRows(payment.paymentDate, payment, formats),
  ['futureDetailsDebitorAccountName', payment.debitorAccount?.accountName],
  getCreditorRow(payment, formats),
  ['futureDetailsSenderNameAndAddress', getSenderLines(payment)],
  getNorwegianNumberRow(payment.giroNumber),
  ...getSigningRows(payment.signingInformation),
  ['futureDetailsKid', payment.kid],
  ['futureDetailsTransactionText', payment.transactionNoteSender],
  ['futureDetailsBankReference', payment.bankReference],
  ['eFakturaNumber', payment.externalReferences?.eFaktura],
];

/**
 * Has no debitor or signing rows, and names the creditor by the credit account's own name.
 */
const getPreNotificationRows = (
  payment: FutureScheduledPayment,
  formats: DetailFormats,
): DetailRow[] => [
  ...getFirstRows(payment.paymentDate, payment, formats),
  getCreditorRow(payment, formats),
  ['futureDetailsCreditorAccountName', payment.creditAccount?.accountName],
  ['futureDetailsMessageToReceiver', payment.messageToReceiver],
  ['futureDetailsTransactionText', payment.transactionText],
  ['futureDetailsSenderNameAndAddress', getSenderLines(payment)],
];

/**
 * The formats and labels are passed in, so the caller must build them for the same language.
 */
export const getScheduledPaymentRows = (
  details: FutureScheduledPaymentDetails,
  formats: DetailFormats,
  labels: DetailLabels,
): DetailRow[] => {
  // Each type keeps its payload under a different property, and the switch narrows the union so
  // that only the right one can be read.
  switch (details.type) {
    case FutureScheduledPaymentDetailsType.MONEY_TRANSFER:
      return getMoneyTransferRows(details.moneyTransfer, formats);
    case FutureScheduledPaymentDetailsType.GIRO_PAYMENT:
      return getGiroPaymentRows(details.giroPayment, formats);
    case FutureScheduledPaymentDetailsType.AVTALE_GIRO:
      return getAvtaleGiroRows(details.avtaleGiroPayment, formats);
    case FutureScheduledPaymentDetailsType.FOREIGN_TRANSFER:
      // One type covers both directions of a foreign transfer. The guard picks out the outgoing
      // ones, and whatever it rejects is treated as incoming.
      return isFutureOutgoingForeignTransferDetails(details)
        ? getOutgoingForeignTransferRows(details.foreignTransfer, formats, labels)
        : getIncomingForeignTransferRows(details.foreignTransfer, formats, labels);
    case FutureScheduledPaymentDetailsType.SCHEDULED_PAYMENT:
    case FutureScheduledPaymentDetailsType.UNKNOWN:
      return getPaymentRows(details.scheduledPayment, formats);
    case FutureScheduledPaymentDetailsType.PRE_NOTIFICATION:
      return getPreNotificationRows(details.preNotification, formats);
    // A type without a case here gives an empty list rather than an error, so a new type shows no
    // rows until it gets a case.
    default:
      return [];
  }
};
