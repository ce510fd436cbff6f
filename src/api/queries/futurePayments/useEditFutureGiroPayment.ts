import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { EditFutureGiroPaymentPayload } from '~/api/types/futurePayments';
import type { ApprovableSigningBundleOperations } from '~/api/types/signing';
import { forgetFuturePaymentDetails } from './useFuturePaymentDetails';

/** The change counts once the customer has signed what this answers. */
export const useEditFutureGiroPayment = (
  options?: MutationAccessorOptions<
    ApprovableSigningBundleOperations,
    EditFutureGiroPaymentPayload
  >,
) => {
  const api = useApi();
  return useMutation({
    mutationFn: (payload: EditFutureGiroPaymentPayload) => api.editFutureGiroPayment(payload),
    onSuccess: forgetFuturePaymentDetails,
    ...options,
  });
};
