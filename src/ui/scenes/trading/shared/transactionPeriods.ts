import { useState } from 'react';
import type { DateString } from '~/api/types/dates';
import { dateUtc, toDateTimeString } from '~/base/helpers/dates';
import type { I18n } from '~/content/formatting/i18n';

/** In the order in which they are offered. */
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
  /** Stays known while another period is chosen. */
  readonly customDateRange?: TransactionDateRange;
};

const spans = {
  [TransactionTimeSpan.WEEK]: [7, 'day'],
  [TransactionTimeSpan.MONTH]: [1, 'month'],
  [TransactionTimeSpan.MONTH3]: [3, 'month'],
  [TransactionTimeSpan.YEAR]: [1, 'year'],
} as const;

export const getTransactionDateRange = (
  filter: TransactionFilter | undefined,
  now: Date,
): TransactionDateRange | undefined => {
  if (!filter) {
    return undefined;
  }
  if (filter.timespan === TransactionTimeSpan.CUSTOM) {
    return filter.customDateRange;
  }
  const [count, unit] = spans[filter.timespan];
  return {
    startDate: toDateTimeString(dateUtc(now).subtract(count, unit).toDate()),
    endDate: toDateTimeString(now),
  };
};

/** The periods don't move while a screen stays open over midnight. */
export const useCustodyTransactionTimeSpanDateRange = (filter?: TransactionFilter) => {
  const [now] = useState(() => new Date());
  return getTransactionDateRange(filter, now);
};

const labelIds = {
  [TransactionTimeSpan.WEEK]: 'filterOptionWeek',
  [TransactionTimeSpan.MONTH]: 'filterOptionMonth',
  [TransactionTimeSpan.MONTH3]: 'filterOptionMonth3',
  [TransactionTimeSpan.YEAR]: 'filterOptionYear',
  [TransactionTimeSpan.CUSTOM]: 'filterOptionCustom',
} as const;

export type TransactionFilterLabels = Readonly<
  Record<(typeof labelIds)[TransactionTimeSpan], string>
>;

export const getTransactionFilterOptionsLabel = (
  timespan: TransactionTimeSpan,
  labels: TransactionFilterLabels,
) => labels[labelIds[timespan]];

export const formatTransactionLongDateRange = (
  { startDate, endDate }: TransactionDateRange,
  { formatLongDate }: I18n,
) => `${formatLongDate(startDate)} - ${formatLongDate(endDate)}`;
