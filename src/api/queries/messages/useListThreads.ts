import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { ListThreadsResponse } from '~/api/types/messages';
import { assertExists } from '~/base/assertExists';

export const listThreadsQueryCategory = 'listThreadsCategories';

type Payload = { readonly agreements: readonly string[] };

export const getListThreadsQueryCategoryKey = (payload?: Payload): QueryKey => [
  listThreadsQueryCategory,
  payload,
];

export const getListThreadsQueryOptions = (api: VyxApi, payload?: Payload) => ({
  queryKey: getListThreadsQueryCategoryKey(payload),
  queryFn: async (): Promise<ListThreadsResponse> => {
    const { threads } = await api.listThreads(
      assertExists(payload, 'Expected payload to exist in listThreadsCategories query'),
    );
    return { threads: threads ?? [] };
  },
  enabled: payload !== undefined,
});

/** The customer's conversations with the bank. */
export const useListThreads = (
  payload?: Payload,
  options?: QueryAccessorOptions<ListThreadsResponse>,
) => useQuery({ ...getListThreadsQueryOptions(useApi(), payload), ...options });
