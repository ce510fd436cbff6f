import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import { fetchTransactionPage } from '~/api/queries/transactions/useInfiniteListTarnTransactions';
import type { ListTransactionsPayload, ListTransactionsResponse } from '~/api/types/transactions';

export const listTarnTransactionsQueryCategory = 'listTarnTransactions';

export const listTarnTransactionsQueryKey = (payload: ListTransactionsPayload): QueryKey => [
  listTarnTransactionsQueryCategory,
  payload,
];

export const listTarnTransactionsQueryOptions = (
  payload: ListTransactionsPayload,
  api: VyxApi,
) => ({
  queryKey: listTarnTransactionsQueryKey(payload),
  queryFn: () => fetchTransactionPage(api, payload),
});

/** One page of an account's booked transactions. */
export const useListTarnTransactions = (
  payload: ListTransactionsPayload,
  options?: QueryAccessorOptions<ListTransactionsResponse>,
) => useQuery({ ...listTarnTransactionsQueryOptions(payload, useApi()), ...options });
