import type { DateString } from '~/api/types/dates';
import type { I18n } from '~/content/formatting/i18n';

/** The period to which the transactions of a custody account are narrowed. */
export const TransactionTimeSpan = {
  WEEK: 'Week',
  MONTH: 'Month',
  MONTH3: 'Month3',
  YEAR: 'Year',
  CUSTOM: 'Custom',
} as const;
export type TransactionTimeSpan = (typeof TransactionTimeSpan)[keyof typeof TransactionTimeSpan];

export type TransactionDateRange = { readonly startDate: DateString; readonly endDate: DateString };

export type TransactionFilter = {
  readonly timespan: TransactionTimeSpan;
  /** The last dates that the customer chose, also while another time span applies. */
  readonly customDateRange?: TransactionDateRange;
};

export type TransactionFilterLabels = Readonly<
  Record<
    | 'filterOptionWeek'
    | 'filterOptionMonth'
    | 'filterOptionMonth3'
    | 'filterOptionYear'
    | 'filterOptionCustom',
    string
  >
>;

export const getTransactionFilterOptionsLabel = (
  timeSpan: TransactionTimeSpan,
  labels: TransactionFilterLabels,
) =>
  ({
    [TransactionTimeSpan.WEEK]: labels.filterOptionWeek,
    [TransactionTimeSpan.MONTH]: labels.filterOptionMonth,
    [TransactionTimeSpan.MONTH3]: labels.filterOptionMonth3,
    [TransactionTimeSpan.YEAR]: labels.filterOptionYear,
    [TransactionTimeSpan.CUSTOM]: labels.filterOptionCustom,
  })[timeSpan];

export const formatTransactionLongDateRange = (
  { startDate, endDate }: TransactionDateRange,
  { formatLongDate }: Pick<I18n, 'formatLongDate'>,
) => `${formatLongDate(startDate)} - ${formatLongDate(endDate)}`;

/** What the screens that choose a period are opened with. */
export type TransactionsFilterPayload = {
  readonly transactionFilter?: TransactionFilter;
  readonly onComplete: (filter: TransactionFilter) => void;
};
export type TransactionsDateRangePayload = {
  readonly transactionDateRange?: TransactionDateRange;
  readonly onComplete: (dateRange: TransactionDateRange) => void;
};
