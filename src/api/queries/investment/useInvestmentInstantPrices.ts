import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { hasValue } from '~/api/guards/plainValueGuards';
import { useApi } from '~/api/provider/useApi';
import { DEFAULT_REFETCH_INTERVAL } from '~/api/queries/investment/DEFAULT_REFETCH_INTERVAL';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { InstantPriceGroup } from '~/api/types/securities';

export const investmentInstantPricesQueryCategory = 'investmentInstantPrices';

export const getInvestmentInstantPricesQueryKey = (): QueryKey => [
  investmentInstantPricesQueryCategory,
];

export const getInvestmentInstantPricesQueryOptions = (api: VyxApi) => ({
  queryKey: getInvestmentInstantPricesQueryKey(),
  queryFn: async () =>
    (await api.getInvestmentInstantPrices()).filter((group) => hasValue(group, 'securities')),
  refetchInterval: DEFAULT_REFETCH_INTERVAL,
});

/** Prices at which the bank itself trades, by group of securities. */
export const useInvestmentInstantPrices = <Data = readonly InstantPriceGroup[]>(
  options?: QueryAccessorOptions<readonly InstantPriceGroup[], Data>,
) => useQuery({ ...getInvestmentInstantPricesQueryOptions(useApi()), ...options });
