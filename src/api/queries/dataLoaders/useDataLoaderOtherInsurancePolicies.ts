import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { DataLoaderOtherInsurancePolicy } from '~/api/types/dataLoaders';

export const dataLoaderOtherInsurancePoliciesQueryCategory = 'dataLoaderOtherInsurancePolicies';

export const getDataLoaderOtherInsurancePoliciesQueryKey = (): QueryKey => [
  dataLoaderOtherInsurancePoliciesQueryCategory,
];

export const getDataLoaderOtherInsurancePoliciesQueryOptions = (api: VyxApi) => ({
  queryKey: getDataLoaderOtherInsurancePoliciesQueryKey(),
  queryFn: () => api.dataLoaderOtherInsurancePolicies<readonly DataLoaderOtherInsurancePolicy[]>(),
});

export const useDataLoaderOtherInsurancePolicies = (
  options?: QueryAccessorOptions<readonly DataLoaderOtherInsurancePolicy[]>,
) => useQuery({ ...getDataLoaderOtherInsurancePoliciesQueryOptions(useApi()), ...options });
