import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { DataLoaderMortgageLoan } from '~/api/types/dataLoaders';

export const dataLoaderMortgageLoansQueryCategory = 'dataLoaderMortgageLoans';

export const getDataLoaderMortgageLoansQueryKey = (): QueryKey => [
  dataLoaderMortgageLoansQueryCategory,
];

export const getDataLoaderMortgageLoansQueryOptions = (api: VyxApi) => ({
  queryKey: getDataLoaderMortgageLoansQueryKey(),
  queryFn: () => api.listDataLoaderMortgageLoans<readonly DataLoaderMortgageLoan[]>(),
});

export const useDataLoaderMortgageLoans = (
  options?: QueryAccessorOptions<readonly DataLoaderMortgageLoan[]>,
) => useQuery({ ...getDataLoaderMortgageLoansQueryOptions(useApi()), ...options });
