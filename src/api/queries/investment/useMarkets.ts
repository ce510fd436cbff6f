import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import { DEFAULT_REFETCH_INTERVAL } from '~/api/queries/investment/DEFAULT_REFETCH_INTERVAL';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { Market } from '~/api/types/securities';

export const marketsQueryCategory = 'markets';

export const getQueryKey = (): QueryKey => [marketsQueryCategory];

/** The stock exchange indices that the bank follows. */
export const useMarkets = <Data = readonly Market[]>(
  options?: QueryAccessorOptions<readonly Market[], Data>,
) => {
  const api = useApi();
  return useQuery({
    queryKey: getQueryKey(),
    queryFn: () => api.listMarkets(),
    refetchInterval: DEFAULT_REFETCH_INTERVAL,
    ...options,
  });
};
