import type { QueryKey } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { queryClient } from '~/api/provider/queryClient';
import type { ValidateFutureForeignPaymentPayload } from '~/api/types/foreignTransfers';

export const validateFutureForeignPaymentQueryCategory = 'validateFutureForeignPayment';

export const getValidateFutureForeignPaymentQueryKey = (
  payload: ValidateFutureForeignPaymentPayload,
): QueryKey => [validateFutureForeignPaymentQueryCategory, payload];

/** What the bank says of a changed payment; the same change is asked about once. */
export const fetchFutureForeignPaymentValidation = (
  api: VyxApi,
  payload: ValidateFutureForeignPaymentPayload,
) =>
  queryClient.fetchQuery({
    queryKey: getValidateFutureForeignPaymentQueryKey(payload),
    queryFn: () => api.validateFutureForeignPayment(payload),
  });
