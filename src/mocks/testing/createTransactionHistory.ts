/*
 * Gives tests a transaction history of any length and a function that answers list requests from
 * it. The reply filters by the search arguments first and then cuts out a page, so scroll keys
 * count positions among the found transactions only.
 */
import type {
  ListTransactionsPayload,
  ListTransactionsResponse,
  TarnTransaction,
} from '~/api/types/transactions';
import { dateUtc } from '~/content/formatting/dates';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { transactionStub } from '~/mocks/stubs/transactions/transactionStub';

/**
 * A missing text gives undefined, which the filter treats as not found, even for an empty search.
 */
const includes = (text: string | undefined, searched: string) =>
  text?.toLowerCase().includes(searched.toLowerCase());

/**
 * Dates are compared as text, which works because year, month and day stand in that order. The
 * defaults leave both ends open: an empty text sorts before every date, and "9" after any year
 * that begins with a lower digit.
 */
const isFound = (
  { customizedText, bookingDate }: TarnTransaction,
  {
    searchString = '',
    fromDate = '',
    toDate = '9',
  }: ListTransactionsPayload['searchArguments'] = {},
) => includes(customizedText, searchString) && bookingDate >= fromDate && bookingDate <= toDate;

/** A bank that gives its transactions page by page, and only those that are searched for. */
export const createTransactionsReply =
  (transactions: readonly TarnTransaction[]) =>
  ({
    searchArguments,
    scrollKey = '0',
    numTransPerPage = 20,
  }: ListTransactionsPayload): ListTransactionsResponse => {
    // With 45 found and scroll key "20", positions 20 to 39 are returned and the next key is "40".
    // That page holds the last five, and as 60 is past the end, it has no key.
    const found = transactions.filter((transaction) => isFound(transaction, searchArguments));
    const end = Number(scrollKey) + numTransPerPage;
    return {
      transactionList: found.slice(Number(scrollKey), end),
      scrollKey: end < found.length ? String(end) : undefined,
    };
  };

/** One transaction a day, back from today. */
export const createTransactionHistory = (count: number): TarnTransaction[] => {
  const fake = createFakerInstance();
  const today = dateUtc();
  // Index 0 is today with key "1"; the newest comes first.
  return Array.from({ length: count }, (_, index) => {
    const date = today.subtract(index, 'day').format('YYYY-MM-DD');
    const transactionCombinedKey = String(index + 1);
    return transactionStub({ transactionCombinedKey, bookingDate: date, sortingKey: date }, fake);
  });
};
