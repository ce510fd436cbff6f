import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { getVyxApi } from '~/api/provider/getVyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import { type ListTermsPayload, type Term, TermScope } from '~/api/types/terms';

export const termsQueryCategory = 'terms';

export const getTermsQueryKey = (payload?: ListTermsPayload): QueryKey => [
  termsQueryCategory,
  payload,
];

export const termsQueryOptions = (api: VyxApi, payload?: ListTermsPayload) => ({
  queryKey: getTermsQueryKey(payload),
  queryFn: async () => (await api.listTerms(payload ?? {})).terms,
});

export const useTerms = (
  payload?: ListTermsPayload,
  options?: QueryAccessorOptions<readonly Term[]>,
) => useQuery({ ...termsQueryOptions(useApi(), payload), ...options });

/** For routines. */
export const fetchTerms = async (
  payload: ListTermsPayload = { scope: TermScope.TARN },
): Promise<readonly Term[]> => {
  const { api, queryClient } = getVyxApi();
  return queryClient.fetchQuery(termsQueryOptions(api, payload));
};
