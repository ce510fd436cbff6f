import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import { DEFAULT_REFETCH_INTERVAL } from '~/api/queries/investment/DEFAULT_REFETCH_INTERVAL';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { GroupedSecuritySearchResponse, SecuritySearchPayload } from '~/api/types/securities';
import { assertExists } from '~/base/assertExists';

export const securitySearchV2ResultsQueryCategory = 'securitySearchV2Results';

export const getListSecuritySearchV2ResultsPayloadQueryKey = (
  payload?: SecuritySearchPayload,
): QueryKey => [securitySearchV2ResultsQueryCategory, payload];

/** Securities by text and country, grouped by kind. */
export const useSecuritySearchV2Results = <Data = GroupedSecuritySearchResponse>(
  payload?: SecuritySearchPayload,
  options?: QueryAccessorOptions<GroupedSecuritySearchResponse, Data>,
) => {
  const api = useApi();
  return useQuery({
    queryKey: getListSecuritySearchV2ResultsPayloadQueryKey(payload),
    queryFn: () =>
      api.listSecuritySearchV2Results(
        assertExists(payload, 'Expected payload to exist in securitySearchV2Results query'),
      ),
    enabled: Boolean(payload),
    refetchInterval: DEFAULT_REFETCH_INTERVAL,
    ...options,
  });
};
