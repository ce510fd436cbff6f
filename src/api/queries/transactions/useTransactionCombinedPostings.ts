import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type {
  CombinedPosting,
  ListTransactionCombinedPostingsPayload,
} from '~/api/types/transactions';
import { assertExists } from '~/base/assertExists';
import { fetchAllPostings } from './fetchAllPostings';

export const combinedPostingsQueryCategory = 'combinedPostings';

export const getCombinedPostingsQueryKey = (
  payload?: ListTransactionCombinedPostingsPayload,
): QueryKey => [combinedPostingsQueryCategory, payload];

export const getCombinedPostingsQueryOptions = (
  api: VyxApi,
  payload?: ListTransactionCombinedPostingsPayload,
) => ({
  queryKey: getCombinedPostingsQueryKey(payload),
  queryFn: () => {
    const group = assertExists(payload, 'Expected payload');
    return fetchAllPostings((page) => api.listTransactionCombinedPostings({ ...group, ...page }));
  },
  enabled: Boolean(payload),
});

/** The postings that the bank has booked as one transaction. */
export const useTransactionCombinedPostings = (
  payload?: ListTransactionCombinedPostingsPayload,
  options?: QueryAccessorOptions<readonly CombinedPosting[]>,
) => useQuery({ ...getCombinedPostingsQueryOptions(useApi(), payload), ...options });
