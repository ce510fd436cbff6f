import { useInfiniteQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { SearchReceiversPayload, SearchReceiversResponse } from '~/api/types/receivers';
import { assertExists } from '~/base/assertExists';
import { getSearchReceiversQueryKey, readReceivers } from './useSearchReceivers';

/** A search for all pages names none. */
export type ReceiverPagesPayload = Omit<SearchReceiversPayload, 'page'>;
type Options = { readonly enabled?: boolean };

/** The last page follows from the answer: the back end counts pages from 0. */
export const getNextReceiverPage = ({ page, totalPages }: SearchReceiversResponse) =>
  page + 1 < totalPages ? page + 1 : undefined;

const useReceiverPages = (
  search: (payload: SearchReceiversPayload) => Promise<SearchReceiversResponse>,
  payload?: ReceiverPagesPayload,
  options?: Options,
) =>
  useInfiniteQuery({
    queryKey: getSearchReceiversQueryKey(payload),
    queryFn: ({ pageParam: page }) =>
      readReceivers(
        search({
          ...assertExists(payload, 'Expected payload to exist in searchReceivers query'),
          page,
        }),
      ),
    initialPageParam: 0,
    getNextPageParam: getNextReceiverPage,
    enabled: payload !== undefined,
    ...options,
  });

/** Saved receivers of business customers, page by page: those of the agreements in `filters`. */
export const useInfiniteSearchReceivers = (payload?: ReceiverPagesPayload, options?: Options) => {
  const api = useApi();
  return useReceiverPages((search) => api.searchReceivers(search), payload, options);
};

/** Saved receivers of private customers, page by page. */
export const useInfiniteSearchReceiversPrivate = (
  payload?: ReceiverPagesPayload,
  options?: Options,
) => {
  const api = useApi();
  return useReceiverPages((search) => api.searchReceiversPrivate(search), payload, options);
};
