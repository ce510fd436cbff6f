import type { VyxApi } from '~/api/client/VyxApi';
import type {
  ListTransactionsPayload,
  ListTransactionsResponse,
  TarnTransaction,
} from '~/api/types/transactions';
import {
  fetchTransactionPage,
  getNextScrollKey,
  useInfiniteListTarnTransactions,
} from './useInfiniteListTarnTransactions';

const SEARCH_RESULTS_PER_REQUEST = 200;

/** All pages as one. */
export const listTransactionsRecursively = async (
  api: VyxApi,
  payload: ListTransactionsPayload,
): Promise<ListTransactionsResponse> => {
  const transactionList: TarnTransaction[] = [];
  const followedKeys: (string | undefined)[] = [];
  let scrollKey: string | undefined;
  do {
    followedKeys.push(scrollKey);
    const page = await fetchTransactionPage(api, scrollKey ? { ...payload, scrollKey } : payload);
    transactionList.push(...(page.transactionList ?? []));
    scrollKey = getNextScrollKey(page, followedKeys);
  } while (scrollKey);
  return { transactionList };
};

const fetchPageOrSearch = (api: VyxApi, payload: ListTransactionsPayload) =>
  payload.searchArguments?.searchString
    ? listTransactionsRecursively(api, { ...payload, numTransPerPage: SEARCH_RESULTS_PER_REQUEST })
    : fetchTransactionPage(api, payload);

/** As the account screen shows them: a search for a text gives all that it finds at once. */
export const useInfiniteListTarnAppTransactions = (payload: ListTransactionsPayload) =>
  useInfiniteListTarnTransactions(payload, undefined, fetchPageOrSearch);
