import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { EditFutureMoneyTransferPayload } from '~/api/types/futurePayments';
import type { ApprovableSigningBundleOperations } from '~/api/types/signing';
import { forgetFuturePaymentDetails } from './useFuturePaymentDetails';

/** The change counts once the customer has signed what this answers. */
export const useEditFutureMoneyTransfer = (
  options?: MutationAccessorOptions<
    ApprovableSigningBundleOperations,
    EditFutureMoneyTransferPayload
  >,
) => {
  const api = useApi();
  return useMutation({
    mutationFn: (payload: EditFutureMoneyTransferPayload) => api.editFutureMoneyTransfer(payload),
    onSuccess: forgetFuturePaymentDetails,
    ...options,
  });
};
