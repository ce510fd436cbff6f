import { useState } from 'react';
import { dateUtc, toDateTimeString } from '~/base/helpers/dates';
import {
  type TransactionDateRange,
  type TransactionFilter,
  TransactionTimeSpan,
} from '~/ui/scenes/trading/shared/transactionFilter';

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
