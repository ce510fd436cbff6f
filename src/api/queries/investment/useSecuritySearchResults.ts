import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import { DEFAULT_REFETCH_INTERVAL } from '~/api/queries/investment/DEFAULT_REFETCH_INTERVAL';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { SecuritySearchPayload, SecuritySearchResult } from '~/api/types/securities';
import { assertExists } from '~/base/assertExists';

export const securitySearchResultsQueryCategory = 'securitySearchResults';

export const getListSecuritySearchResultsPayloadQueryKey = (
  payload?: SecuritySearchPayload,
): QueryKey => [securitySearchResultsQueryCategory, payload];

/** Securities by text, kind or market, as one list. */
export const useSecuritySearchResults = <Data = readonly SecuritySearchResult[]>(
  payload?: SecuritySearchPayload,
  options?: QueryAccessorOptions<readonly SecuritySearchResult[], Data>,
) => {
  const api = useApi();
  return useQuery({
    queryKey: getListSecuritySearchResultsPayloadQueryKey(payload),
    queryFn: () =>
      api.listSecuritySearchResults(
        assertExists(payload, 'Expected payload to exist in securitySearchResults query'),
      ),
    enabled: Boolean(payload),
    refetchInterval: DEFAULT_REFETCH_INTERVAL,
    ...options,
  });
};
