import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { Currency } from '~/api/types/currencies';
import { sortByCurrencyCode } from './sortByCurrencyCode';

export const currencyQueryCategory = 'listCurrencies';

export const getQueryKey = (): QueryKey => [currencyQueryCategory];

export const useCurrency = (options?: QueryAccessorOptions<readonly Currency[]>) => {
  const api = useApi();
  return useQuery({
    queryKey: getQueryKey(),
    queryFn: async () => sortByCurrencyCode(await api.listCurrencies()),
    ...options,
  });
};

/** The bank's national currency. */
export const useDefaultCurrency = () => {
  const { data, isLoading, error } = useCurrency();
  return { data: data?.find(({ isDefault }) => isDefault), isLoading, error };
};
