import {
  type InfiniteData,
  infiniteQueryOptions,
  type QueryKey,
  type UseInfiniteQueryOptions,
  useInfiniteQuery,
} from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { ListTransactionsPayload, ListTransactionsResponse } from '~/api/types/transactions';

export type TransactionPages = InfiniteData<ListTransactionsResponse, string | undefined>;

type Options = Omit<
  UseInfiniteQueryOptions<
    ListTransactionsResponse,
    Error,
    TransactionPages,
    QueryKey,
    string | undefined
  >,
  'queryKey' | 'queryFn' | 'initialPageParam' | 'getNextPageParam'
>;

type FetchPage = (
  api: VyxApi,
  payload: ListTransactionsPayload,
) => Promise<ListTransactionsResponse>;

export const infiniteListTarnTransactionsQueryCategory = 'infiniteListTarnTransactions';

export const infiniteListTarnTransactionsQueryKey = (
  payload: ListTransactionsPayload,
): QueryKey => [infiniteListTarnTransactionsQueryCategory, payload];

export const fetchTransactionPage: FetchPage = (api, payload) =>
  api.listTransactions(payload, { cache: false });

/** A key that was followed before would give the same pages for ever. */
export const getNextScrollKey = (
  { scrollKey }: ListTransactionsResponse,
  followedKeys: readonly (string | undefined)[],
) => (scrollKey && !followedKeys.includes(scrollKey) ? scrollKey : undefined);

export const infiniteListTarnTransactionsQueryOptions = (
  api: VyxApi,
  payload: ListTransactionsPayload,
  fetchPage = fetchTransactionPage,
) =>
  infiniteQueryOptions({
    queryKey: infiniteListTarnTransactionsQueryKey(payload),
    queryFn: ({ pageParam }) =>
      fetchPage(api, pageParam ? { ...payload, scrollKey: pageParam } : payload),
    initialPageParam: undefined as string | undefined,
    getNextPageParam: (lastPage, _pages, _lastKey, followedKeys) =>
      getNextScrollKey(lastPage, followedKeys),
  });

/** The booked transactions of an account, page by page. */
export const useInfiniteListTarnTransactions = (
  payload: ListTransactionsPayload,
  options?: Options,
  fetchPage = fetchTransactionPage,
) =>
  useInfiniteQuery({
    ...infiniteListTarnTransactionsQueryOptions(useApi(), payload, fetchPage),
    ...options,
  });
