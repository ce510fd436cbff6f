/*
 * Creates a money transfer as a mutation and answers with the operations to sign. What happens
 * afterwards, such as opening the signing, is left to the caller and its options.
 */
import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { CreateMoneyTransferRequest } from '~/api/types/payments';
import type { ApprovableSigningBundleOperations } from '~/api/types/signing';

/** The transfer is made once the customer has signed what this answers. */
export const useCreateMoneyTransfer = (
  options?: MutationAccessorOptions<ApprovableSigningBundleOperations, CreateMoneyTransferRequest>,
) => {
  const api = useApi();
  return useMutation({
    mutationFn: (payload: CreateMoneyTransferRequest) => api.createMoneyTransfer(payload),
    ...options,
  });
};
