import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import { DEFAULT_REFETCH_INTERVAL } from '~/api/queries/investment/DEFAULT_REFETCH_INTERVAL';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { SecurityDetails, SecurityKeyPayload } from '~/api/types/securities';
import { assertExists } from '~/base/assertExists';

export const securityDetailsQueryCategory = 'securityDetails';

export const getGetSecurityDetailsPayloadQueryKey = (payload?: SecurityKeyPayload): QueryKey => [
  securityDetailsQueryCategory,
  payload,
];

/** All that the bank knows of one security. */
export const useSecurityDetails = <Data = SecurityDetails>(
  payload?: SecurityKeyPayload,
  options?: QueryAccessorOptions<SecurityDetails, Data>,
) => {
  const api = useApi();
  return useQuery({
    queryKey: getGetSecurityDetailsPayloadQueryKey(payload),
    queryFn: () =>
      api.getSecurityDetails(
        assertExists(payload, 'Expected payload to exist in securityDetails query'),
      ),
    enabled: Boolean(payload),
    refetchInterval: DEFAULT_REFETCH_INTERVAL,
    ...options,
  });
};
