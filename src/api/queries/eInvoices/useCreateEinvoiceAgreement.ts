import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { CreateEinvoiceAgreementPayload } from '~/api/types/eInvoices';

/** Signs a Norwegian customer up as receiver of e-invoices. */
export const useCreateEinvoiceAgreement = (
  options?: MutationAccessorOptions<unknown, CreateEinvoiceAgreementPayload>,
) => {
  const api = useApi();
  return useMutation({
    mutationFn: (payload: CreateEinvoiceAgreementPayload) => api.createEinvoiceAgreement(payload),
    ...options,
  });
};
