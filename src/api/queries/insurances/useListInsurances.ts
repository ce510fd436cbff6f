import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { InsuranceList } from '~/api/types/insurances';

export const listInsurancesQueryCategory = 'listInsurances';

export const getListInsurancesQueryKey = (): QueryKey => [listInsurancesQueryCategory];

export const getListInsurancesQueryOptions = (api: VyxApi) => ({
  queryKey: getListInsurancesQueryKey(),
  queryFn: () => api.listInsurances(),
});

export const useListInsurances = (options?: QueryAccessorOptions<InsuranceList>) =>
  useQuery({ ...getListInsurancesQueryOptions(useApi()), ...options });
