import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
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
