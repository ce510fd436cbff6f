import type { AmountWithCurrency } from '~/api/types/money';
import type {
  RecurringTransferDetails,
  RepeatingPensionDetails,
} from '~/api/types/paymentAgreements';
import { formatMoney } from '~/content/formatting/formatMoney';
import type { useIntl } from '~/content/formatting/useIntl';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';
import { detailsBuilder } from '~/ui/components/description/detailsBuilder';
import { describeDebitor, describeNumber } from '../details/paymentAgreementDetailRows';

type Formats = Pick<
  ReturnType<typeof useIntl>,
  'formatAccountAndClearingNumber' | 'formatShortDate' | 'formatCurrency'
>;

type Term =
  | 'fromAccount'
  | 'receiver'
  | 'paymentFrequency'
  | 'createdDate'
  | 'nextPaymentDate'
  | 'lastPaymentDate'
  | 'ownText'
  | 'messageToReceiver'
  | 'originalAmount';

export type RecurringTransferLabels = Readonly<Record<Term | 'recurringTransferHeader', string>>;

type Context = {
  formats: Formats;
  labels: RecurringTransferLabels;
  frequencyHelpTexts: readonly LabelMapping[];
};

/** Where an amount has been changed, what it was at first. */
const describeOriginalAmount = (
  { formats, labels }: Context,
  amount?: AmountWithCurrency,
  original?: AmountWithCurrency,
) =>
  original?.amount && original.amount.decimalValue !== amount?.amount?.decimalValue
    ? [{ term: labels.originalAmount, detail: formatMoney(formats, original) }]
    : [];

type Schedule = Pick<
  RecurringTransferDetails,
  'createdDate' | 'nextPaymentDate' | 'lastPaymentDate'
> & {
  readonly fromAccount: string;
  readonly receiver: RepeatingPensionDetails['receiver'];
  readonly frequency: RecurringTransferDetails['paymentFrequency'];
};

const describeSchedule = (
  { formats, labels, frequencyHelpTexts }: Context,
  { fromAccount, receiver, frequency, createdDate, nextPaymentDate, lastPaymentDate }: Schedule,
) => {
  const { formatShortDate } = formats;
  return detailsBuilder()
    .addIf(fromAccount, (account) => ({ term: labels.fromAccount, detail: account }))
    .addIf(receiver, (number) => ({
      term: labels.receiver,
      detail: describeNumber(number, formats),
    }))
    .addIf(frequency, (code) => ({
      term: labels.paymentFrequency,
      detail: getLabelMapping(frequencyHelpTexts, code),
    }))
    .addIf(createdDate, (date) => ({ term: labels.createdDate, detail: formatShortDate(date) }))
    .addIf(nextPaymentDate, (date) => ({
      term: labels.nextPaymentDate,
      detail: formatShortDate(date),
    }))
    .addIf(lastPaymentDate, (date) => ({
      term: labels.lastPaymentDate,
      detail: formatShortDate(date),
    }))
    .details();
};

export const getRecurringTransferDetailsInformation = (
  details: RecurringTransferDetails,
  context: Context,
) => {
  const { labels } = context;
  const { amount, originalAmount, creditor, paymentFrequency: frequency } = details;
  return [
    ...describeSchedule(context, {
      ...details,
      frequency,
      fromAccount: describeDebitor(details.debitor, context.formats),
      receiver: creditor?.bankAccountNumber,
    }),
    ...detailsBuilder()
      .addIf(details.transactionText, (text) => ({ term: labels.ownText, detail: text }))
      .addIf(details.messageToReceiver, (text) => ({
        term: labels.messageToReceiver,
        detail: text,
      }))
      .details(),
    ...describeOriginalAmount(context, amount, originalAmount),
  ];
};

export const getRepeatingPensionDetailsInformation = (
  details: RepeatingPensionDetails,
  context: Context,
) => [
  ...describeOriginalAmount(context, details.actualAmount, details.originalAmount),
  ...describeSchedule(context, {
    ...details,
    frequency: details.transferFrequency,
    fromAccount: details.debitor?.accountName
      ? describeDebitor(details.debitor, context.formats)
      : '',
  }),
];
