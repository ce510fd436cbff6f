import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { UpdateEInvoiceAgreementPayload } from '~/api/types/eInvoices';
import { listEinvoiceAgreementsQueryCategory } from './useListEinvoiceAgreements';

/** Turns the automatic reception of e-invoices on or off, or changes the contact details for it. */
export const useUpdateEInvoiceAgreement = (
  options?: MutationAccessorOptions<unknown, UpdateEInvoiceAgreementPayload>,
) => {
  const api = useApi();
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: (payload: UpdateEInvoiceAgreementPayload) => api.updateEInvoiceAgreement(payload),
    onSuccess: () => {
      void queryClient.invalidateQueries({ queryKey: [listEinvoiceAgreementsQueryCategory] });
    },
    ...options,
  });
};
