import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { getVyxApi } from '~/api/provider/getVyxApi';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import { type ListTermsPayload, type Term, TermScope } from '~/api/types/terms';

export const termsQueryCategory = 'terms';

export const getListTermsPayloadQueryKey = (payload?: ListTermsPayload): QueryKey => [
  termsQueryCategory,
  payload,
];

export const termsQueryOptions = (api: VyxApi, payload?: ListTermsPayload) => ({
  queryKey: getListTermsPayloadQueryKey(payload),
  queryFn: async () => (await api.listTerms(payload ?? {})).terms ?? [],
});

export const useTerms = (
  payload?: ListTermsPayload,
  options?: QueryAccessorOptions<readonly Term[]>,
) => useQuery({ ...termsQueryOptions(useApi(), payload), ...options });

export const fetchTermsQuery = (
  api: VyxApi,
  payload?: ListTermsPayload,
): Promise<readonly Term[]> => queryClient.fetchQuery(termsQueryOptions(api, payload));

/** For routines. */
export const fetchTerms = async (payload: ListTermsPayload = { scope: TermScope.TARN }) =>
  fetchTermsQuery(getVyxApi().api, payload);
