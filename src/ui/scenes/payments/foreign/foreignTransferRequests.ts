import type {
  ForeignTransfer,
  ValidateFutureForeignPaymentPayload,
} from '~/api/types/foreignTransfers';
import { type DateValue, dateUtc, toDateTimeString } from '~/base/helpers/dates';
import { shouldUpdateReceiver } from '~/ui/scenes/payments/internal/paymentPanelRules';
import type { ForeignTransferFormValues } from './ForeignTransferFormValues';

const toAddress = (lines: readonly (string | undefined)[] | undefined) =>
  lines?.filter((line): line is string => Boolean(line));

/** The form may have taken over the day from an answer of the bank, which can add a time to it. */
const toDay = (date: DateValue | undefined) =>
  date ? toDateTimeString(dateUtc(date).toDate()) : undefined;

export const createForeignTransferPayload = (
  values: Partial<ForeignTransferFormValues>,
): ForeignTransfer => ({
  amount: values.amount,
  currencyCode: values.currencyCode,
  clearingCode: values.clearingCode,
  debitor: values.accountFrom,
  costType: values.costType,
  messageToPayee: values.messageToPayee,
  receiverName: values.receiverName,
  updateReceiver: shouldUpdateReceiver(values.receiverName),
  ownText: values.ownText,
  paymentCode: values.paymentCode,
  transferDate: toDay(values.transferDate),
  transferPriority: values.transferPriority,
  receiverId: values.receiverId,
  paymentCodeMessage: values.paymentCodeMessage,
  recipient: {
    accountNumber: values.recipient_accountNumber,
    address: toAddress(values.recipient_address),
    countryCode: values.recipient_countryCode,
    name: values.recipient_name,
    bank: {
      name: values.recipient_bank_name,
      bankCode: values.recipient_bank_bankCode,
      address: toAddress(values.recipient_bank_address),
      // Null says that there is none; the bank then asks for other details.
      bicSwift: values.recipient_bank_bicSwift ?? null,
      countryCode: values.recipient_bank_countryCode,
    },
  },
});

/** Of a payment to come neither the receiver nor who bears the costs can be changed. */
export const createFutureForeignPaymentPayload = (
  values: Partial<ForeignTransferFormValues>,
  futurePaymentCombinedKey: string,
): ValidateFutureForeignPaymentPayload => ({
  futurePaymentCombinedKey,
  amount: values.amount,
  currencyCode: values.currencyCode,
  debitAccountCombinedKey: values.accountFrom,
  messageToPayee: values.messageToPayee,
  paymentCode: values.paymentCode,
  paymentCodeMessage: values.paymentCodeMessage,
  transferDate: toDay(values.transferDate),
  transferPriority: values.transferPriority,
});
