import type { TarnTransaction } from '~/api/types/transactions';
import { dateUtc } from '~/base/helpers/dates';
import { firstCharUpper } from '~/base/helpers/values';
import type { I18n } from '~/content/formatting/i18n';

type GetDateParts = I18n['getDateParts'];

/** By booking month ("YYYY-MM"), in the order given. */
export const groupTransactionByYearMonth = <Transaction extends { readonly bookingDate: string }>(
  transactions: readonly Transaction[],
): Record<string, Transaction[]> => {
  const months: Record<string, Transaction[]> = {};
  for (const transaction of transactions) {
    const month = dateUtc(transaction.bookingDate).format('YYYY-MM');
    months[month] ??= [];
    months[month].push(transaction);
  }
  return months;
};

type Month = readonly [month: string, ...unknown[]];

/** Newest first. */
export const sortSectionEntriesByDate = ([first]: Month, [second]: Month) =>
  second.localeCompare(first);

/** Newest first. */
export const sortTransactions = (
  first: Pick<TarnTransaction, 'sortingKey'>,
  second: Pick<TarnTransaction, 'sortingKey'>,
) => (second.sortingKey ?? '').localeCompare(first.sortingKey ?? '');

export const toMonthAndYearFormat = (date: Date, getDateParts: GetDateParts) => {
  const { monthName, year } = getDateParts(date);
  return firstCharUpper(`${monthName} ${year}`);
};

/** Date parts follow the phone's time zone, so the day lies far from both ends of the month. */
export const formatSectionDate = (month: string, getDateParts: GetDateParts) =>
  toMonthAndYearFormat(new Date(`${month}-15`), getDateParts);
