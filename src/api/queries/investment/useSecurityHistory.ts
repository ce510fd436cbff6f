import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { HistoryPeriod, SecurityHistory } from '~/api/types/securities';
import { assertExists } from '~/base/assertExists';

export const securityHistoryQueryCategory = 'securityHistory';

export const getGetSecurityHistoryPayloadQueryKey = (
  payload?: HistoryPeriod & { readonly securityCombinedKey: string },
): QueryKey => [securityHistoryQueryCategory, payload];

/** The prices of a security in a period. */
export const useSecurityHistory = <Data = SecurityHistory>(
  payload?: HistoryPeriod & { readonly securityCombinedKey: string },
  options?: QueryAccessorOptions<SecurityHistory, Data>,
) => {
  const api = useApi();
  return useQuery({
    queryKey: getGetSecurityHistoryPayloadQueryKey(payload),
    queryFn: () =>
      api.getSecurityHistory(
        assertExists(payload, 'Expected payload to exist in securityHistory query'),
      ),
    enabled: Boolean(payload),
    ...options,
  });
};
