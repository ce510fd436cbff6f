import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import { DEFAULT_REFETCH_INTERVAL } from '~/api/queries/investment/DEFAULT_REFETCH_INTERVAL';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { CustodyAccount } from '~/api/types/custody';
import { assertExists } from '~/base/assertExists';
import { sortCustodyAccounts } from './sortCustodyAccounts';

export const custodyAccountsQueryCategory = 'custodyAccounts';

export const getListCustodyAccountsPayloadQueryKey = (payload?: {
  readonly agreements: readonly string[];
}): QueryKey => [custodyAccountsQueryCategory, payload];

/** The custody accounts of some agreements, by name. */
export const useCustodyAccounts = (
  payload?: { readonly agreements: readonly string[] },
  options?: QueryAccessorOptions<readonly CustodyAccount[]>,
) => {
  const api = useApi();
  return useQuery({
    queryKey: getListCustodyAccountsPayloadQueryKey(payload),
    queryFn: () =>
      api.listCustodyAccounts(
        assertExists(payload, 'Expected payload to exist in custodyAccounts query'),
      ),
    enabled: Boolean(payload),
    refetchInterval: DEFAULT_REFETCH_INTERVAL,
    select: sortCustodyAccounts,
    ...options,
  });
};
