import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { SaxoRiskProfileAccount } from '~/api/types/investmentAgreements';
import { assertExists } from '~/base/assertExists';

export const listSaxoRiskProfileAccountsQueryCategory = 'listSaxoRiskProfileAccounts';

export const getListSaxoRiskProfileAccountsQueryKey = (payload?: {
  readonly riskProfileCombinedKey: string;
}): QueryKey => [listSaxoRiskProfileAccountsQueryCategory, payload];

export const getListSaxoRiskProfileAccountsQueryOptions = (
  api: VyxApi,
  payload?: { readonly riskProfileCombinedKey: string },
) => ({
  queryKey: getListSaxoRiskProfileAccountsQueryKey(payload),
  queryFn: () => api.listSaxoRiskProfileAccounts(assertExists(payload, 'Expected payload')),
  enabled: Boolean(payload),
});

/** The accounts of one risk profile at the trading platform. */
export const useListSaxoRiskProfileAccounts = <Data = readonly SaxoRiskProfileAccount[]>(
  payload?: { readonly riskProfileCombinedKey: string },
  options?: QueryAccessorOptions<readonly SaxoRiskProfileAccount[], Data>,
) => useQuery({ ...getListSaxoRiskProfileAccountsQueryOptions(useApi(), payload), ...options });
