import { type QueryKey, useInfiniteQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { CustodyTransactionsPage, ListCustodyTransactionsPayload } from '~/api/types/custody';
import { assertExists } from '~/base/assertExists';
import { type CustodyPagesOptions, custodyPaging, toScrollParameters } from './custodyPaging';

export const infiniteCustodyTransactionsQueryCategory = 'infiniteCustodyTransactions';

export const getInfiniteCustodyTransactionsQueryKey = (
  payload?: ListCustodyTransactionsPayload,
): QueryKey => [infiniteCustodyTransactionsQueryCategory, payload];

/** The transactions of a custody account, page by page. */
export const useInfiniteCustodyTransactions = (
  payload?: ListCustodyTransactionsPayload,
  options?: CustodyPagesOptions<CustodyTransactionsPage>,
) => {
  const api = useApi();
  return useInfiniteQuery({
    queryKey: getInfiniteCustodyTransactionsQueryKey(payload),
    queryFn: ({ pageParam }) => {
      const first = assertExists(payload, 'Expected payload');
      const { custodyAccountCombinedKey, includeDetails } = first;
      const next = { custodyAccountCombinedKey, includeDetails };
      return api.listCustodyTransactions(
        pageParam ? { ...next, ...toScrollParameters(pageParam) } : first,
        { cache: false },
      );
    },
    enabled: Boolean(payload),
    ...custodyPaging,
    ...options,
  });
};
