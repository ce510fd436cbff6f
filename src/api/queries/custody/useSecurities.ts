import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import { DEFAULT_REFETCH_INTERVAL } from '~/api/queries/investment/DEFAULT_REFETCH_INTERVAL';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { CustodyAccountKeyPayload, CustodySecurity } from '~/api/types/custody';
import { assertExists } from '~/base/assertExists';

export const securitiesQueryCategory = 'securities';

export const getListSecuritiesPayloadQueryKey = (payload?: CustodyAccountKeyPayload): QueryKey => [
  securitiesQueryCategory,
  payload,
];

/** What a custody account holds. */
export const useSecurities = <Data = readonly CustodySecurity[]>(
  payload?: CustodyAccountKeyPayload,
  options?: QueryAccessorOptions<readonly CustodySecurity[], Data>,
) => {
  const api = useApi();
  return useQuery({
    queryKey: getListSecuritiesPayloadQueryKey(payload),
    queryFn: () =>
      api.listSecurities(assertExists(payload, 'Expected payload to exist in securities query')),
    enabled: Boolean(payload),
    refetchInterval: DEFAULT_REFETCH_INTERVAL,
    ...options,
  });
};
