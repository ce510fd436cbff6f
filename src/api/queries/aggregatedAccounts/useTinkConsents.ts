import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { ListConsentsResponse } from '~/api/types/tink';

export const tinkConsentsQueryCategory = 'tinkConsents';

export const getTinkConsentsQueryKey = (): QueryKey => [tinkConsentsQueryCategory];

export const getTinkConsentsQueryOptions = (api: VyxApi) => ({
  queryKey: getTinkConsentsQueryKey(),
  queryFn: async (): Promise<ListConsentsResponse> => {
    const answer = await api.listConsents();
    return { ...answer, items: answer.items ?? [] };
  },
});

/** What the customer has allowed the account aggregator to read at other banks. */
export const useTinkConsents = (options?: QueryAccessorOptions<ListConsentsResponse>) =>
  useQuery({ ...getTinkConsentsQueryOptions(useApi()), ...options });
