import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import { DEFAULT_REFETCH_INTERVAL } from '~/api/queries/investment/DEFAULT_REFETCH_INTERVAL';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { SecurityOrderDetails } from '~/api/types/custody';
import { assertExists } from '~/base/assertExists';

type Payload = { readonly tradeOrderCombinedKey: string };

export const securityOrderDetailsQueryCategory = 'securityOrderDetails';

export const getGetSecurityOrderDetailsPayloadQueryKey = (payload?: Payload): QueryKey => [
  securityOrderDetailsQueryCategory,
  payload,
];

export const useSecurityOrderDetails = <Data = SecurityOrderDetails>(
  payload?: Payload,
  options?: QueryAccessorOptions<SecurityOrderDetails, Data>,
) => {
  const api = useApi();
  return useQuery({
    queryKey: getGetSecurityOrderDetailsPayloadQueryKey(payload),
    queryFn: () =>
      api.getSecurityOrderDetails(
        assertExists(payload, 'Expected payload to exist in securityOrderDetails query'),
      ),
    enabled: Boolean(payload),
    refetchInterval: DEFAULT_REFETCH_INTERVAL,
    ...options,
  });
};
