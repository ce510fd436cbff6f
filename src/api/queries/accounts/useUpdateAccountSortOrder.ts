import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { UpdateAccountSortingPayload } from '~/api/types/accounts';

export const useUpdateAccountSortOrder = (
  options?: MutationAccessorOptions<unknown, UpdateAccountSortingPayload>,
) => {
  const api = useApi();
  return useMutation({
    mutationFn: (payload: UpdateAccountSortingPayload) => api.updateAccountSorting(payload),
    ...options,
  });
};
