/*
 * Sends a foreign transfer to the back end as a mutation and answers with the operations to sign.
 * Nothing is sent on rendering: the payload is given when the caller starts the mutation.
 */
import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { CreateForeignTransferPayload } from '~/api/types/foreignTransfers';
import type { ApprovableSigningBundleOperations } from '~/api/types/signing';

/** The transfer is made once the customer has signed what this answers. */
export const useCreateForeignTransfer = (
  options?: MutationAccessorOptions<
    ApprovableSigningBundleOperations,
    CreateForeignTransferPayload
  >,
) => {
  const api = useApi();
  return useMutation({
    mutationFn: (payload: CreateForeignTransferPayload) => api.createForeignTransfer(payload),
    ...options,
  });
};
