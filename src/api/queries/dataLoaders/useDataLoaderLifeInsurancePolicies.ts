import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { DataLoaderLifeInsurance } from '~/api/types/dataLoaders';

export const dataLoaderLifeInsurancePoliciesQueryCategory = 'dataLoaderLifeInsurancePolicies';

export const getDataLoaderLifeInsurancePoliciesQueryKey = (): QueryKey => [
  dataLoaderLifeInsurancePoliciesQueryCategory,
];

export const getDataLoaderLifeInsurancePoliciesQueryOptions = (api: VyxApi) => ({
  queryKey: getDataLoaderLifeInsurancePoliciesQueryKey(),
  queryFn: () => api.listDataLoaderLifeInsurancePolicies<readonly DataLoaderLifeInsurance[]>(),
});

export const useDataLoaderLifeInsurancePolicies = (
  options?: QueryAccessorOptions<readonly DataLoaderLifeInsurance[]>,
) => useQuery({ ...getDataLoaderLifeInsurancePoliciesQueryOptions(useApi()), ...options });
