import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { UpdateAccountNamePayload } from '~/api/types/accounts';
import { accountDetailsQueryCategory } from './useAccountDetails';

export const useUpdateAccountName = (
  options?: MutationAccessorOptions<unknown, UpdateAccountNamePayload>,
) => {
  const api = useApi();
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: (payload: UpdateAccountNamePayload) => api.updateAccountName(payload),
    onSuccess: () => queryClient.invalidateQueries({ queryKey: [accountDetailsQueryCategory] }),
    ...options,
  });
};
