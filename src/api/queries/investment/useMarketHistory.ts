import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { HistoryPeriod, MarketHistory } from '~/api/types/securities';
import { assertExists } from '~/base/assertExists';

export const marketHistoryQueryCategory = 'marketHistory';

export const getMarketHistoryQueryKey = (
  payload?: HistoryPeriod & { readonly marketCombinedKey: string },
): QueryKey => [marketHistoryQueryCategory, payload];

/** The prices of an index in a period. */
export const useMarketHistory = <Data = MarketHistory>(
  payload?: HistoryPeriod & { readonly marketCombinedKey: string },
  options?: QueryAccessorOptions<MarketHistory, Data>,
) => {
  const api = useApi();
  return useQuery({
    queryKey: getMarketHistoryQueryKey(payload),
    queryFn: () =>
      api.getMarketHistory(
        assertExists(payload, 'Expected payload to exist in marketHistory query'),
      ),
    enabled: Boolean(payload),
    ...options,
  });
};
