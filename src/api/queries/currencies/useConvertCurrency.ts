import { queryOptions, type UseQueryOptions, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { ConvertCurrencyRequest, ConvertCurrencyResponse } from '~/api/types/currencies';
import { assertIsDefined } from '~/base/errors/errors';

export const convertCurrencyQueryCategory = 'convertCurrency';

export const getConvertCurrencyQueryKey = (payload?: ConvertCurrencyRequest) =>
  [convertCurrencyQueryCategory, payload] as const;

export const getConvertCurrencyQueryOptions = (api: VyxApi, payload?: ConvertCurrencyRequest) =>
  queryOptions({
    queryKey: getConvertCurrencyQueryKey(payload),
    queryFn: () => {
      assertIsDefined(payload, 'Expected payload');
      return api.convertCurrency<ConvertCurrencyResponse>({ ...payload });
    },
    enabled: Boolean(payload),
    staleTime: 120_000,
  });

type ConvertCurrencyOptions = Omit<
  UseQueryOptions<
    ConvertCurrencyResponse,
    Error,
    ConvertCurrencyResponse,
    ReturnType<typeof getConvertCurrencyQueryKey>
  >,
  'queryKey' | 'queryFn'
>;

export const useConvertCurrency = (
  payload?: ConvertCurrencyRequest,
  options?: ConvertCurrencyOptions,
) => useQuery({ ...getConvertCurrencyQueryOptions(useApi(), payload), ...options });
