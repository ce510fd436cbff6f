import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { ListLoansPayload, LoanProduct } from '~/api/types/mortgageLoans';
import { assertIsDefined } from '~/base/errors/errors';

export const listLoanProductsQueryCategory = 'listLoanProducts';

export const getListLoanProductsQueryKey = (payload?: ListLoansPayload): QueryKey => [
  listLoanProductsQueryCategory,
  payload,
];

export const getListLoanProductsQueryOptions = (api: VyxApi, payload?: ListLoansPayload) => ({
  queryKey: getListLoanProductsQueryKey(payload),
  queryFn: async () => {
    assertIsDefined(payload, 'Expected payload');
    return api.listLoanProducts(payload);
  },
  enabled: Boolean(payload),
});

export const useListLoanProducts = (
  payload?: ListLoansPayload,
  options?: QueryAccessorOptions<readonly LoanProduct[]>,
) => useQuery({ ...getListLoanProductsQueryOptions(useApi(), payload), ...options });
