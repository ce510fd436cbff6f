import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import { DEFAULT_REFETCH_INTERVAL } from '~/api/queries/investment/DEFAULT_REFETCH_INTERVAL';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { CustodyAccount, CustodyAccountKeyPayload } from '~/api/types/custody';
import { assertExists } from '~/base/assertExists';

export const custodyAccountDetailsQueryCategory = 'custodyAccountDetails';

export const getGetCustodyAccountDetailsPayloadQueryKey = (
  payload?: CustodyAccountKeyPayload,
): QueryKey => [custodyAccountDetailsQueryCategory, payload];

/** One custody account. */
export const useCustodyAccountDetails = <Data = CustodyAccount>(
  payload?: CustodyAccountKeyPayload,
  options?: QueryAccessorOptions<CustodyAccount, Data>,
) => {
  const api = useApi();
  return useQuery({
    queryKey: getGetCustodyAccountDetailsPayloadQueryKey(payload),
    queryFn: () =>
      api.getCustodyAccountDetails(
        assertExists(payload, 'Expected payload to exist in custodyAccountDetails query'),
      ),
    enabled: Boolean(payload),
    refetchInterval: DEFAULT_REFETCH_INTERVAL,
    ...options,
  });
};
