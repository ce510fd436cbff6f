import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import {
  getListEinvoiceCreditorsQueryKey,
  listEinvoiceCreditorsQueryCategory,
} from '~/api/queries/eInvoices/useListEinvoiceCreditors';
import {
  type EinvoiceCreditor,
  type EinvoiceCreditorBlockPayload,
  EinvoiceCreditorStatus,
} from '~/api/types/eInvoices';
import { useDispatchError } from '~/core/errors/useDispatchError';

const mutationKey = ['updateEInvoiceCreditorBlockedStatus'];

/** Blocks a creditor or lets it in again. The list shows that at once, and then what the bank says. */
export const useOptimisticUpdateEInvoiceCreditorBlockedStatus = () => {
  const api = useApi();
  const queryClient = useQueryClient();
  const dispatchError = useDispatchError();

  const showBlocked = (
    { agreementCombinedKey, creditorIdentifier }: EinvoiceCreditorBlockPayload,
    isBlocked: boolean,
  ) => {
    const status = isBlocked ? EinvoiceCreditorStatus.BLOCKED : EinvoiceCreditorStatus.UNBLOCKED;
    queryClient.setQueryData<readonly EinvoiceCreditor[]>(
      getListEinvoiceCreditorsQueryKey({ agreementCombinedKey }),
      (creditors) =>
        creditors?.map((creditor) =>
          creditor.identifier === creditorIdentifier ? { ...creditor, status } : creditor,
        ),
    );
  };

  return useMutation({
    mutationKey,
    mutationFn: (payload: EinvoiceCreditorBlockPayload) =>
      payload.block ? api.eInvoiceCreditorBlock(payload) : api.eInvoiceCreditorUnblock(payload),
    onMutate: async (payload) => {
      const { agreementCombinedKey } = payload;
      // A list that is on its way doesn't know the change yet.
      await queryClient.cancelQueries({
        queryKey: getListEinvoiceCreditorsQueryKey({ agreementCombinedKey }),
      });
      showBlocked(payload, payload.block);
    },
    onError: (error, payload) => {
      // The list may not be readable either.
      showBlocked(payload, !payload.block);
      dispatchError(error);
    },
    onSettled: () => {
      // Read anew before the last one has ended, a list would take a change back for a moment.
      if (queryClient.isMutating({ mutationKey }) === 1) {
        void queryClient.invalidateQueries({ queryKey: [listEinvoiceCreditorsQueryCategory] });
      }
    },
  });
};
