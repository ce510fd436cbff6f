import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { FuturePaymentDetails, FuturePaymentKeyPayload } from '~/api/types/futurePayments';
import { assertExists } from '~/base/assertExists';

export const futurePaymentDetailsQueryCategory = 'futurePaymentDetails';

export const getFuturePaymentDetailsPayloadQueryKey = (
  payload?: FuturePaymentKeyPayload,
): QueryKey => [futurePaymentDetailsQueryCategory, payload];

export const getFuturePaymentDetailsQueryOptions = (
  api: VyxApi,
  payload?: FuturePaymentKeyPayload,
) => ({
  queryKey: getFuturePaymentDetailsPayloadQueryKey(payload),
  queryFn: () => api.getFuturePaymentDetails(assertExists(payload, 'Expected payload')),
  enabled: Boolean(payload),
});

export const useFuturePaymentDetails = (
  payload?: FuturePaymentKeyPayload,
  options?: QueryAccessorOptions<FuturePaymentDetails>,
) => useQuery({ ...getFuturePaymentDetailsQueryOptions(useApi(), payload), ...options });

/** Once a change has been ordered, nobody is shown what the payment was before. */
export const forgetFuturePaymentDetails = (
  _: unknown,
  { futurePaymentCombinedKey }: FuturePaymentKeyPayload,
) =>
  queryClient.removeQueries({
    queryKey: getFuturePaymentDetailsPayloadQueryKey({ futurePaymentCombinedKey }),
    type: 'inactive',
  });
