import { useInfiniteQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type {
  CustodyTransactionsPage,
  ListCustodyTransactionsPayload,
  SecurityTransaction,
} from '~/api/types/custody';
import { type CustodyPagesOptions, custodyPaging, toScrollParameters } from './custodyPaging';
import { getInfiniteCustodyTransactionsQueryKey } from './useInfiniteCustodyTransactions';

/** One page with all transactions from the payload's page on. */
const listCustodyTransactionsRecursively = async (
  api: VyxApi,
  payload: ListCustodyTransactionsPayload,
  collected: readonly SecurityTransaction[] = [],
  followedKeys: readonly string[] = [],
): Promise<CustodyTransactionsPage> => {
  const page = await api.listCustodyTransactions(payload, { cache: false });
  const data = [...collected, ...(page.data ?? [])];
  const key = page.scrollKey && JSON.stringify(page.scrollKey);
  // A bank that names the same page again would be asked for ever.
  return page.scrollKey && key && !followedKeys.includes(key)
    ? listCustodyTransactionsRecursively(
        api,
        { ...payload, ...toScrollParameters(page.scrollKey) },
        data,
        [...followedKeys, key],
      )
    : { ...page, data, scrollKey: undefined };
};

/**
 * The transactions of a custody account in a period. With `fetchAll`, for a search, the next page holds
 * all that remain.
 */
export const useInfiniteTarnAppCustodyTransactions = (
  payload: ListCustodyTransactionsPayload,
  fetchAll: boolean,
  options?: CustodyPagesOptions<CustodyTransactionsPage>,
) => {
  const api = useApi();
  return useInfiniteQuery({
    queryKey: getInfiniteCustodyTransactionsQueryKey(payload),
    queryFn: ({ pageParam }) => {
      const page = pageParam ? { ...payload, ...toScrollParameters(pageParam) } : payload;
      return fetchAll
        ? listCustodyTransactionsRecursively(api, page)
        : api.listCustodyTransactions(page, { cache: false });
    },
    ...custodyPaging,
    ...options,
  });
};
