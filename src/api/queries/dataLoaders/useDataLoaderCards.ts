import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { DataLoaderCard } from '~/api/types/dataLoaders';
import { assertIsDefined } from '~/base/errors/errors';

type ListDataLoaderCardsPayload = { readonly agreements: readonly string[] };

export const dataLoaderCardsQueryCategory = 'dataLoaderCards';

export const getDataLoaderCardsQueryKey = (payload?: ListDataLoaderCardsPayload): QueryKey => [
  dataLoaderCardsQueryCategory,
  payload,
];

export const getDataLoaderCardsQueryOptions = (
  api: VyxApi,
  payload?: ListDataLoaderCardsPayload,
) => ({
  queryKey: getDataLoaderCardsQueryKey(payload),
  queryFn: () => {
    assertIsDefined(payload, 'Expected payload');
    return api.listDataLoaderCards<readonly DataLoaderCard[]>(payload);
  },
});

export const useDataLoaderCards = (
  payload?: ListDataLoaderCardsPayload,
  options?: QueryAccessorOptions<readonly DataLoaderCard[]>,
) => useQuery({ ...getDataLoaderCardsQueryOptions(useApi(), payload), ...options });
