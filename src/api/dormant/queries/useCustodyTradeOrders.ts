import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { CustodyTradeOrdersPage, ListCustodyTradeOrdersPayload } from '~/api/types/custody';
import { assertExists } from '~/base/assertExists';

export const custodyTradeOrdersQueryCategory = 'custodyTradeOrders';

export const getCustodyTradeOrdersQueryKey = (
  payload?: ListCustodyTradeOrdersPayload,
): QueryKey => [custodyTradeOrdersQueryCategory, payload];

export const getCustodyTradeOrdersQueryOptions = (
  api: VyxApi,
  payload?: ListCustodyTradeOrdersPayload,
) => ({
  queryKey: getCustodyTradeOrdersQueryKey(payload),
  queryFn: () => api.listCustodyTradeOrders(assertExists(payload, 'Expected payload')),
  enabled: Boolean(payload),
});

/** The first page of the orders of a custody account. */
export const useCustodyTradeOrders = <Data = CustodyTradeOrdersPage>(
  payload?: ListCustodyTradeOrdersPayload,
  options?: QueryAccessorOptions<CustodyTradeOrdersPage, Data>,
) => useQuery({ ...getCustodyTradeOrdersQueryOptions(useApi(), payload), ...options });
