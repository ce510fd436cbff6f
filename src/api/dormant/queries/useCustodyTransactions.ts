import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { CustodyTransactionsPage, ListCustodyTransactionsPayload } from '~/api/types/custody';
import { assertExists } from '~/base/assertExists';

export const custodyTransactionsQueryCategory = 'custodyTransactions';

export const getCustodyTransactionsQueryKey = (
  payload?: ListCustodyTransactionsPayload,
): QueryKey => [custodyTransactionsQueryCategory, payload];

export const getCustodyTransactionsQueryOptions = (
  api: VyxApi,
  payload?: ListCustodyTransactionsPayload,
) => ({
  queryKey: getCustodyTransactionsQueryKey(payload),
  queryFn: () => api.listCustodyTransactions(assertExists(payload, 'Expected payload')),
  enabled: Boolean(payload),
});

/** The first page of the transactions of a custody account. */
export const useCustodyTransactions = <Data = CustodyTransactionsPage>(
  payload?: ListCustodyTransactionsPayload,
  options?: QueryAccessorOptions<CustodyTransactionsPage, Data>,
) => useQuery({ ...getCustodyTransactionsQueryOptions(useApi(), payload), ...options });
