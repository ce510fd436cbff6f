import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { UpdateTransactionReconciliationStatusPayload } from '~/api/types/transactions';
import {
  changeListedTransaction,
  type ListedTransactionChange,
  listedTransactionChangeKey,
} from './changeListedTransaction';

/** Marks a transaction as seen, or no longer: at once in every list, undone when the bank refuses. */
export const useUpdateTransactionReconciliationStatus = (
  options?: MutationAccessorOptions<
    unknown,
    UpdateTransactionReconciliationStatusPayload,
    ListedTransactionChange
  >,
) => {
  const api = useApi();
  return useMutation({
    mutationKey: listedTransactionChangeKey,
    mutationFn: (payload: UpdateTransactionReconciliationStatusPayload) =>
      api.updateTransactionReconciliationStatus(payload),
    onMutate: ({ transactionCombinedKey, reconciled }) =>
      changeListedTransaction(transactionCombinedKey, { isReconciled: reconciled }),
    onError: (_error, _payload, change) => change?.undo(),
    onSettled: (_answer, _error, _payload, change) => change?.finish(),
    ...options,
  });
};
