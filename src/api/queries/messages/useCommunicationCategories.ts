import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { ListCommunicationCategoriesResponse } from '~/api/types/messages';
import { assertExists } from '~/base/assertExists';

export const communicationCategoriesQueryCategory = 'communicationCategories';

type Payload = { readonly agreementCombinedKey?: string };

export const getCommunicationCategoriesQueryKey = (payload?: Payload): QueryKey => [
  communicationCategoriesQueryCategory,
  payload,
];

export const getCommunicationCategoriesQueryOptions = (api: VyxApi, payload?: Payload) => ({
  queryKey: getCommunicationCategoriesQueryKey(payload),
  queryFn: () =>
    api.listCommunicationCategories(
      assertExists(payload, 'Expected payload to exist in communicationCategories query'),
    ),
  enabled: Boolean(payload?.agreementCombinedKey),
});

/** What an agreement's messages can be about. */
export const useCommunicationCategories = (
  payload?: Payload,
  options?: QueryAccessorOptions<ListCommunicationCategoriesResponse>,
) => useQuery({ ...getCommunicationCategoriesQueryOptions(useApi(), payload), ...options });
