import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { UpdateTransactionPayload } from '~/api/types/transactions';

/** Changes a transaction at the bank only; `useUpdateInfiniteTransaction` also changes the lists. */
export const useUpdateTransaction = (
  options?: MutationAccessorOptions<unknown, UpdateTransactionPayload>,
) => {
  const api = useApi();
  return useMutation({
    mutationFn: (update: UpdateTransactionPayload) => api.updateTransaction(update),
    ...options,
  });
};
