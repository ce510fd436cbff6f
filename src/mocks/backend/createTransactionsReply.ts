import type {
  ListTransactionsPayload,
  ListTransactionsResponse,
  TarnTransaction,
} from '~/api/types/transactions';

const includes = (text: string | undefined, searched: string) =>
  text?.toLowerCase().includes(searched.toLowerCase());

const isFound = (
  { customizedText, individualText, bookingDate }: TarnTransaction,
  {
    searchString = '',
    fromDate = '',
    toDate = '9',
  }: ListTransactionsPayload['searchArguments'] = {},
) =>
  includes(customizedText || individualText, searchString) &&
  bookingDate >= fromDate &&
  bookingDate <= toDate;

/** Gives transactions page by page, and only those that are searched for. */
export const createTransactionsReply =
  (transactions: readonly TarnTransaction[]) =>
  ({
    searchArguments,
    scrollKey = '0',
    numTransPerPage = 20,
  }: ListTransactionsPayload): ListTransactionsResponse => {
    const found = transactions.filter((transaction) => isFound(transaction, searchArguments));
    const end = Number(scrollKey) + numTransPerPage;
    return {
      transactionList: found.slice(Number(scrollKey), end),
      scrollKey: end < found.length ? String(end) : undefined,
    };
  };
