import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { DataLoaderSecurity } from '~/api/types/dataLoaders';

export const dataLoaderSecuritiesQueryCategory = 'dataLoaderSecurities';

export const getDataLoaderSecuritiesQueryKey = (): QueryKey => [dataLoaderSecuritiesQueryCategory];

export const getDataLoaderSecuritiesQueryOptions = (api: VyxApi) => ({
  queryKey: getDataLoaderSecuritiesQueryKey(),
  queryFn: () => api.listDataLoaderSecurities<readonly DataLoaderSecurity[]>(),
});

export const useDataLoaderSecurities = (
  options?: QueryAccessorOptions<readonly DataLoaderSecurity[]>,
) => useQuery({ ...getDataLoaderSecuritiesQueryOptions(useApi()), ...options });
