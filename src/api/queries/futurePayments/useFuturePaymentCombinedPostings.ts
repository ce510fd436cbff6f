import { type QueryKey, useInfiniteQuery, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import { fetchAllPostings } from '~/api/queries/transactions/fetchAllPostings';
import { getNextScrollKey } from '~/api/queries/transactions/useInfiniteListTarnTransactions';
import type {
  FuturePaymentCombinedPosting,
  ListFuturePaymentCombinedPostingsPayload,
  ListFuturePaymentCombinedPostingsResponse,
} from '~/api/types/futurePayments';
import { assertExists } from '~/base/assertExists';

type Payload = ListFuturePaymentCombinedPostingsPayload;

export const futurePaymentCombinedPostingsQueryCategory = 'futurePaymentCombinedPostings';
export const infiniteFuturePaymentCombinedPostingsQueryCategory =
  'infiniteFuturePaymentCombinedPostings';
export const futurePaymentCombinedPostingsRecursivelyQueryCategory =
  'futurePaymentCombinedPostingsRecursively';

export const getFuturePaymentCombinedPostingsQueryKey = (payload?: Payload): QueryKey => [
  futurePaymentCombinedPostingsQueryCategory,
  payload,
];
export const getInfiniteFuturePaymentCombinedPostingsQueryKey = (payload: Payload): QueryKey => [
  infiniteFuturePaymentCombinedPostingsQueryCategory,
  payload,
];
export const getFuturePaymentCombinedPostingsRecursivelyQueryKey = (
  payload?: Payload,
): QueryKey => [futurePaymentCombinedPostingsRecursivelyQueryCategory, payload];

export const getFuturePaymentCombinedPostingsQueryOptions = (api: VyxApi, payload?: Payload) => ({
  queryKey: getFuturePaymentCombinedPostingsQueryKey(payload),
  queryFn: () => api.listFuturePaymentCombinedPostings(assertExists(payload, 'Expected payload')),
  enabled: Boolean(payload),
});

export const getFuturePaymentCombinedPostingsRecursivelyQueryOptions = (
  api: VyxApi,
  payload?: Payload,
) => ({
  queryKey: getFuturePaymentCombinedPostingsRecursivelyQueryKey(payload),
  queryFn: () => {
    const group = assertExists(payload, 'Expected payload');
    return fetchAllPostings((position) =>
      api.listFuturePaymentCombinedPostings({ ...group, ...position }),
    );
  },
  enabled: Boolean(payload),
});

/** One page of the payments that the bank will book as one. */
export const useFuturePaymentCombinedPostings = (
  payload?: Payload,
  options?: QueryAccessorOptions<ListFuturePaymentCombinedPostingsResponse>,
) => useQuery({ ...getFuturePaymentCombinedPostingsQueryOptions(useApi(), payload), ...options });

/** The same, page by page. */
export const useInfiniteFuturePaymentCombinedPostings = (payload: Payload) => {
  const api = useApi();
  return useInfiniteQuery({
    queryKey: getInfiniteFuturePaymentCombinedPostingsQueryKey(payload),
    queryFn: ({ pageParam }) =>
      api.listFuturePaymentCombinedPostings({ ...payload, scrollKey: pageParam }, { cache: false }),
    initialPageParam: undefined as string | undefined,
    getNextPageParam: (lastPage, _pages, _lastKey, followedKeys) =>
      getNextScrollKey(lastPage, followedKeys),
  });
};

/** The same, all at once. */
export const useFuturePaymentCombinedPostingsRecursively = (
  payload?: Payload,
  options?: QueryAccessorOptions<readonly FuturePaymentCombinedPosting[]>,
) =>
  useQuery({
    ...getFuturePaymentCombinedPostingsRecursivelyQueryOptions(useApi(), payload),
    ...options,
  });
