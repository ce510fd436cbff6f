import { type QueryKey, useInfiniteQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { CustodyTradeOrdersPage, ListCustodyTradeOrdersPayload } from '~/api/types/custody';
import { assertExists } from '~/base/assertExists';
import { type CustodyPagesOptions, custodyPaging, toScrollParameters } from './custodyPaging';

export const infiniteCustodyTradeOrdersQueryCategory = 'infiniteCustodyTradeOrdersQueryCategory';

export const getInfiniteCustodyTradeOrdersQueryKey = (
  payload?: ListCustodyTradeOrdersPayload,
): QueryKey => [infiniteCustodyTradeOrdersQueryCategory, payload];

/** The orders of a custody account, page by page. */
export const useInfiniteCustodyTradeOrder = (
  payload?: ListCustodyTradeOrdersPayload,
  options?: CustodyPagesOptions<CustodyTradeOrdersPage>,
) => {
  const api = useApi();
  return useInfiniteQuery({
    queryKey: getInfiniteCustodyTradeOrdersQueryKey(payload),
    queryFn: ({ pageParam }) => {
      const first = assertExists(payload, 'Expected payload');
      const { custodyAccountCombinedKey, includeDetails, status } = first;
      const next = { custodyAccountCombinedKey, includeDetails, status };
      return api.listCustodyTradeOrders(
        pageParam ? { ...next, ...toScrollParameters(pageParam) } : first,
        { cache: false },
      );
    },
    enabled: Boolean(payload),
    // Exchanges carry them out meanwhile, and one may be here that the bank hadn't confirmed.
    staleTime: 0,
    ...custodyPaging,
    ...options,
  });
};
