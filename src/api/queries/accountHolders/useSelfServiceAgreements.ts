import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { ListSelfServiceAgreementsResponse } from '~/api/types/agreements';

export const selfServiceAgreementsQueryCategory = 'selfServiceAgreements';

export const getSelfServiceAgreementsQueryKey = (): QueryKey => [
  selfServiceAgreementsQueryCategory,
];

export const listSelfServiceAgreementsQueryOptions = (api: VyxApi) => ({
  queryKey: getSelfServiceAgreementsQueryKey(),
  queryFn: () => api.listSelfServiceAgreements(),
});

export const useSelfServiceAgreements = <Data = ListSelfServiceAgreementsResponse>(
  options?: QueryAccessorOptions<ListSelfServiceAgreementsResponse, Data>,
) => useQuery({ ...listSelfServiceAgreementsQueryOptions(useApi()), ...options });
