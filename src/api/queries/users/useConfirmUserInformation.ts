import { useMutation } from '@tanstack/react-query';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import { getUserInformationQueryKey } from './useUserInformation';

export const useConfirmUserInformation = (options?: MutationAccessorOptions<unknown>) => {
  const api = useApi();
  return useMutation({
    mutationFn: () => api.confirmUserInformation(),
    onSuccess: () => queryClient.invalidateQueries({ queryKey: getUserInformationQueryKey() }),
    ...options,
  });
};
