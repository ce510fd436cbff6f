import type { TarnAccount } from '~/api/types/accounts';
import { Country } from '~/api/types/Country';
import { RecurringTransferFrequency } from '~/api/types/enums';
import type { CreateRecurringTransferRequest } from '~/api/types/paymentAgreements';
import { type DateValue, toDateTimeString } from '~/base/helpers/dates';
import { getWholeAccountNumberNO } from '~/content/formatting/getWholeAccountNumberNO';
import type { useIntl } from '~/content/formatting/useIntl';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';
import type { RecurringTransferRecipient } from '../shared/RecurringTransferRecipient';

export type RecurringTransferFormValues = {
  readonly amount: number;
  /** Of a transfer that exists; a new one is in the country's. */
  readonly currencyCode?: string;
  readonly sender: TarnAccount;
  readonly recipient: RecurringTransferRecipient;
  readonly frequency: RecurringTransferFrequency;
  readonly firstPaymentDate: DateValue;
  readonly lastPaymentDate?: DateValue;
  readonly transactionNoteSender?: string;
  readonly transactionNoteReceiver?: string;
};

const frequencies = [
  RecurringTransferFrequency.START_OF_THE_MONTH,
  RecurringTransferFrequency.END_OF_THE_MONTH,
  RecurringTransferFrequency.EVERY_DAY,
  RecurringTransferFrequency.EVERY_WEEK,
  RecurringTransferFrequency.EVERY_14TH_DAY,
  RecurringTransferFrequency.EVERY_MONTH,
  RecurringTransferFrequency.EVERY_2_MONTHS,
  RecurringTransferFrequency.EVERY_3_MONTHS,
  RecurringTransferFrequency.EVERY_4_MONTHS,
  RecurringTransferFrequency.EVERY_6_MONTHS,
  RecurringTransferFrequency.EVERY_YEAR,
];

export const getFrequencyOptions = (frequencyHelpTexts: readonly LabelMapping[] = []) =>
  frequencies.map((value) => ({ value, label: getLabelMapping(frequencyHelpTexts, value) }));

/** Banks differ in the letter case; for one that nobody knows, the customer chooses anew. */
export const findFrequency = (frequency = '') =>
  frequencies.find((known) => known.toLowerCase() === frequency.toLowerCase());

const NORWEGIAN_CLEARING_NUMBER_LENGTH = 4;

const getCreditor = (
  { accountNumber, accountClearingNumber = '' }: RecurringTransferRecipient,
  { country, formatAccountNumber }: Formats,
) => {
  switch (country) {
    case Country.NO:
      return {
        accountNumber,
        clearingNumber: getWholeAccountNumberNO(accountNumber, accountClearingNumber).slice(
          0,
          NORWEGIAN_CLEARING_NUMBER_LENGTH,
        ),
      };
    case Country.SE:
      return { accountNumber, clearingNumber: accountClearingNumber };
    default:
      return {
        accountNumber: formatAccountNumber(accountNumber),
        clearingNumber: accountClearingNumber,
      };
  }
};

type Formats = Pick<ReturnType<typeof useIntl>, 'country' | 'formatAccountNumber'>;

export const createRecurringTransferRequest = (
  values: RecurringTransferFormValues,
  formats: Formats,
): CreateRecurringTransferRequest => {
  const { lastPaymentDate, transactionNoteSender, transactionNoteReceiver } = values;
  return {
    amount: values.amount,
    debitor: values.sender.accountCombinedKey,
    creditor: getCreditor(values.recipient, formats),
    firstPaymentDate: toDateTimeString(values.firstPaymentDate),
    frequency: values.frequency,
    ...(transactionNoteSender && { transactionNoteSender }),
    ...(lastPaymentDate && { lastPaymentDate: toDateTimeString(lastPaymentDate) }),
    ...(transactionNoteReceiver && { transactionNoteReceiver }),
  };
};
