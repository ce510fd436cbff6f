import { useMutation } from '@tanstack/react-query';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import type { UpdateFutureForeignPaymentPayload } from '~/api/types/foreignTransfers';
import type { ApprovableSigningBundleOperations } from '~/api/types/signing';
import { forgetFuturePaymentDetails } from './useFuturePaymentDetails';
import { listFuturePaymentsQueryCategory } from './useListFuturePayments';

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
    // A refusal can mean that the payment has been made or changed in the meantime.
    onError: () => queryClient.invalidateQueries({ queryKey: [listFuturePaymentsQueryCategory] }),
    ...options,
  });
};
