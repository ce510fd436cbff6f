import type { InfiniteData, QueryKey, UseInfiniteQueryOptions } from '@tanstack/react-query';
import type { CustodyPage, CustodyScrollKey } from '~/api/types/custody';

type PageParam = CustodyScrollKey | undefined;

export type CustodyPagesOptions<Page> = Partial<
  Omit<
    UseInfiniteQueryOptions<Page, Error, InfiniteData<Page, PageParam>, QueryKey, PageParam>,
    'queryKey' | 'queryFn' | 'initialPageParam'
  >
>;

/** A key that was followed before would give the same pages for ever. */
const getNextPageParam = (
  { scrollKey }: CustodyPage<unknown>,
  _pages: unknown,
  _lastKey: unknown,
  followedKeys: readonly PageParam[],
): PageParam =>
  followedKeys.some((key) => key?.seq === scrollKey?.seq && key?.tms === scrollKey?.tms)
    ? undefined
    : scrollKey;

/** How the lists of a custody account go on: a page says where the next one begins. */
export const custodyPaging = { initialPageParam: undefined as PageParam, getNextPageParam };

export const toScrollParameters = ({ seq, tms }: CustodyScrollKey) => ({
  'scrollKey.seq': seq,
  'scrollKey.tms': tms,
});
