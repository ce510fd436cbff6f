import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { DataLoaderLoan } from '~/api/types/dataLoaders';

export const dataLoaderLoansQueryCategory = 'dataLoaderLoans';

export const getDataLoaderLoansQueryKey = (): QueryKey => [dataLoaderLoansQueryCategory];

export const getDataLoaderLoansQueryOptions = (api: VyxApi) => ({
  queryKey: getDataLoaderLoansQueryKey(),
  queryFn: () => api.listDataLoaderLoans<readonly DataLoaderLoan[]>(),
});

export const useDataLoaderLoans = (options?: QueryAccessorOptions<readonly DataLoaderLoan[]>) =>
  useQuery({ ...getDataLoaderLoansQueryOptions(useApi()), ...options });
