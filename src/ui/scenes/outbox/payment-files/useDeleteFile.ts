import { useMutation, useMutationState } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { PaymentsFileOperation } from '~/api/types/paymentsFiles';
import { getFileKey } from './getFileKey';

const mutationKey = ['deletePaymentFile'];

export const useDeleteFile = () => {
  const api = useApi();
  const { mutateAsync } = useMutation({
    mutationKey,
    mutationFn: ({ agreement, operationId }: PaymentsFileOperation) =>
      api.rejectPaymentsFileOperation({ agreementCombinedKey: agreement, operationId }),
  });
  return mutateAsync;
};

/** The bank may list a file for a while after the customer has deleted it. One that it keeps comes back. */
export const useWithoutDeletedFiles = (files: readonly PaymentsFileOperation[]) => {
  const deleted = useMutationState({
    filters: { mutationKey, predicate: ({ state }) => state.status !== 'error' },
    select: ({ state }) => getFileKey(state.variables as PaymentsFileOperation),
  });
  return files.filter((file) => !deleted.includes(getFileKey(file)));
};
