import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { GetUserActivityResponse } from '~/api/types/users';

export const userActivityQueryCategory = 'userActivity';

export const getUserActivityQueryKey = (): QueryKey => [userActivityQueryCategory];

export const getUserActivityQueryOptions = (api: VyxApi) => ({
  queryKey: getUserActivityQueryKey(),
  queryFn: () => api.getUserActivity(),
});

export const useUserActivity = (options?: QueryAccessorOptions<GetUserActivityResponse>) =>
  useQuery({ ...getUserActivityQueryOptions(useApi()), ...options });
