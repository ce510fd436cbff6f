import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { InvestmentTotals } from '~/api/types/custody';
import { assertExists } from '~/base/assertExists';

export const listInvestmentTotalsQueryCategory = 'listInvestmentTotals';

export const getListInvestmentTotalsQueryKey = (payload?: {
  readonly agreementCombinedKeys: readonly string[];
}): QueryKey => [listInvestmentTotalsQueryCategory, payload];

export const getListInvestmentTotalsQueryOptions = (
  api: VyxApi,
  payload?: { readonly agreementCombinedKeys: readonly string[] },
) => ({
  queryKey: getListInvestmentTotalsQueryKey(payload),
  queryFn: () => api.listInvestmentTotals(assertExists(payload, 'Expected payload')),
  enabled: Boolean(payload),
});

/** The market value of all investments, together and by owner. */
export const useListInvestmentTotals = <Data = InvestmentTotals>(
  payload?: { readonly agreementCombinedKeys: readonly string[] },
  options?: QueryAccessorOptions<InvestmentTotals, Data>,
) => useQuery({ ...getListInvestmentTotalsQueryOptions(useApi(), payload), ...options });
