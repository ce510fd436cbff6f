import { type QueryKey, useMutation, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { AssentLetter, AssentLetterPayload } from '~/api/types/terms';

export const assentLettersQueryCategory = 'assentLetters';

export const getAssentLettersQueryKey = (): QueryKey => [assentLettersQueryCategory];

export const getAssentLettersQueryOptions = (api: VyxApi) => ({
  queryKey: getAssentLettersQueryKey(),
  queryFn: () => api.assentLetters(),
});

export const useAssentLetters = (options?: QueryAccessorOptions<readonly AssentLetter[]>) =>
  useQuery({ ...getAssentLettersQueryOptions(useApi()), ...options });

const onSuccess = () => queryClient.invalidateQueries({ queryKey: getAssentLettersQueryKey() });

type Options = MutationAccessorOptions<unknown, AssentLetterPayload>;

export const useAcceptAssentLetter = (options?: Options) => {
  const api = useApi();
  return useMutation({
    mutationFn: ({ key }: AssentLetterPayload) => api.acceptAssentLetter({ key }),
    onSuccess,
    ...options,
  });
};

export const useDeclineAssentLetter = (options?: Options) => {
  const api = useApi();
  return useMutation({
    mutationFn: ({ key }: AssentLetterPayload) => api.declineAssentLetter({ key }),
    onSuccess,
    ...options,
  });
};
