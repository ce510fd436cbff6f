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
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';

const mutationKey = ['updateEInvoiceCreditorBlockedStatus'];

/** Blocks a creditor or lets it in again. The list shows that at once, and then what the bank says. */
export const useOptimisticUpdateEInvoiceCreditorBlockedStatus = () => {
  const api = useApi();
  const queryClient = useQueryClient();
  const dispatchError = useDispatchError();
  return useMutation({
    mutationKey,
    mutationFn: (payload: EinvoiceCreditorBlockPayload) =>
      payload.block ? api.eInvoiceCreditorBlock(payload) : api.eInvoiceCreditorUnblock(payload),
    onMutate: async ({ agreementCombinedKey, block, creditorIdentifier }) => {
      const queryKey = getListEinvoiceCreditorsQueryKey({ agreementCombinedKey });
      // A list that is on its way doesn't know the change yet.
      await queryClient.cancelQueries({ queryKey });
      const status = block ? EinvoiceCreditorStatus.BLOCKED : EinvoiceCreditorStatus.UNBLOCKED;
      queryClient.setQueryData<readonly EinvoiceCreditor[]>(queryKey, (creditors) =>
        creditors?.map((creditor) =>
          creditor.identifier === creditorIdentifier ? { ...creditor, status } : creditor,
        ),
      );
    },
    onError: (error) => dispatchError(error, NO_ACTION_ERROR_CONFIG),
    onSettled: () => {
      // Read anew before the last one has ended, a list would take a change back for a moment.
      if (queryClient.isMutating({ mutationKey }) === 1) {
        void queryClient.invalidateQueries({ queryKey: [listEinvoiceCreditorsQueryCategory] });
      }
    },
  });
};
