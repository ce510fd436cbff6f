import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { getVyxApi } from '~/api/provider/getVyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { GetRolesResponse } from '~/api/types/users';
import { getRoles } from './getRoles';

export const rolesQueryCategory = 'roles';

export const getRolesQueryKey = (): QueryKey => [rolesQueryCategory];

export const rolesQueryOptions = (api: VyxApi) => ({
  queryKey: getRolesQueryKey(),
  queryFn: () => api.getRoles(),
});

export const useRoles = <Data = GetRolesResponse>(
  options?: QueryAccessorOptions<GetRolesResponse, Data>,
) => useQuery({ ...rolesQueryOptions(useApi()), ...options });

/** The customer's roles over all agreements, for routines. */
export const fetchRoles = async (): Promise<string[]> => {
  const { api, queryClient } = getVyxApi();
  return getRoles(await queryClient.fetchQuery(rolesQueryOptions(api)));
};
