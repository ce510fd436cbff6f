import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import { changeListedTransaction, listedTransactionChangeKey } from './changeListedTransaction';

type TextUpdate = {
  readonly transactionCombinedKey: string;
  readonly transactionText: string;
  readonly setTransactionText: boolean;
};

/** Gives a transaction the customer's own text: at once in every list, undone when the bank refuses. */
export const useUpdateInfiniteTransaction = () => {
  const api = useApi();
  return useMutation({
    mutationKey: listedTransactionChangeKey,
    mutationFn: (update: TextUpdate) => api.updateTransaction(update),
    onMutate: ({ transactionCombinedKey, transactionText }) =>
      changeListedTransaction(transactionCombinedKey, { customizedText: transactionText }),
    onError: (_error, _update, change) => change?.undo(),
    onSettled: (_answer, _error, _update, change) => change?.finish(),
  });
};
