import { useMutation } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { FuturePaymentKeyPayload } from '~/api/types/futurePayments';

/** Asks for the deletion; what comes back must still be signed. */
export const useDeleteFuturePayment = () => {
  const api = useApi();
  return useMutation({
    mutationFn: ({ futurePaymentCombinedKey }: FuturePaymentKeyPayload) =>
      api.deleteFuturePayment({ futurePaymentCombinedKey }),
  });
};
