import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import {
  CreditorConnectionStatus,
  type EInvoiceSeCreditorConnection,
  type ListEInvoiceSeAgreementCreditorsResponse,
} from '~/api/types/eInvoices';
import { getListEInvoiceSeAgreementCreditorsQueryKey } from './useListEInvoiceSeAgreementCreditors';

/** Shows at once that a creditor is on its way out; the list that is read after it has the last word. */
export const useOptimisticRemoveEInvoiceSECreditor = (agreementCombinedKey: string) => {
  const api = useApi();
  const queryClient = useQueryClient();
  const queryKey = getListEInvoiceSeAgreementCreditorsQueryKey(agreementCombinedKey);
  return useMutation({
    mutationFn: ({ refGiroNumber, payerNumber }: EInvoiceSeCreditorConnection) =>
      api.removeEInvoiceSeCreditor({
        agreementCombinedKey,
        giroNumber: refGiroNumber,
        payerNumber,
      }),
    onMutate: ({ refGiroNumber }) => {
      queryClient.setQueryData<ListEInvoiceSeAgreementCreditorsResponse>(
        queryKey,
        (response) =>
          response && {
            ...response,
            creditorConnections: response.creditorConnections?.map((connection) =>
              connection.refGiroNumber === refGiroNumber
                ? { ...connection, status: CreditorConnectionStatus.CANCEL }
                : connection,
            ),
          },
      );
    },
    onSettled: () => queryClient.invalidateQueries({ queryKey }),
  });
};
