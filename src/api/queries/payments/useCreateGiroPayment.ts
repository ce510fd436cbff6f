/*
 * Creates a giro payment as a mutation and answers with the operations to sign. The caller's
 * options are spread last, so they win over what is set here.
 */
import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { CreateGiroPaymentRequest } from '~/api/types/payments';
import type { ApprovableSigningBundleOperations } from '~/api/types/signing';

/** The payment is made once the customer has signed what this answers. */
export const useCreateGiroPayment = (
  options?: MutationAccessorOptions<ApprovableSigningBundleOperations, CreateGiroPaymentRequest>,
) => {
  const api = useApi();
  return useMutation({
    mutationFn: (payload: CreateGiroPaymentRequest) => api.createGiroPayment(payload),
    ...options,
  });
};
