import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import { DEFAULT_REFETCH_INTERVAL } from '~/api/queries/investment/DEFAULT_REFETCH_INTERVAL';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { SecurityTransactionDetails } from '~/api/types/custody';
import { assertExists } from '~/base/assertExists';

type Payload = { readonly transactionCombinedKey: string };

export const securityTransactionDetailsQueryCategory = 'securityTransactionDetails';

export const getGetSecurityTransactionDetailsPayloadQueryKey = (payload?: Payload): QueryKey => [
  securityTransactionDetailsQueryCategory,
  payload,
];

export const useSecurityTransactionDetails = <Data = SecurityTransactionDetails>(
  payload?: Payload,
  options?: QueryAccessorOptions<SecurityTransactionDetails, Data>,
) => {
  const api = useApi();
  return useQuery({
    queryKey: getGetSecurityTransactionDetailsPayloadQueryKey(payload),
    queryFn: () =>
      api.getSecurityTransactionDetails(
        assertExists(payload, 'Expected payload to exist in securityTransactionDetails query'),
      ),
    enabled: Boolean(payload),
    refetchInterval: DEFAULT_REFETCH_INTERVAL,
    ...options,
  });
};
