import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { UpdateFutureForeignPaymentPayload } from '~/api/types/foreignTransfers';
import type { ApprovableSigningBundleOperations } from '~/api/types/signing';
import { forgetFuturePaymentDetails } from './useFuturePaymentDetails';

/** The change counts once the customer has signed what this answers. */
export const useUpdateFutureForeignPayment = (
  options?: MutationAccessorOptions<
    ApprovableSigningBundleOperations,
    UpdateFutureForeignPaymentPayload
  >,
) => {
  const api = useApi();
  return useMutation({
    mutationFn: (payload: UpdateFutureForeignPaymentPayload) =>
      api.updateFutureForeignPayment(payload),
    onSuccess: forgetFuturePaymentDetails,
    ...options,
  });
};
