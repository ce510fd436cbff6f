import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { GetPaymentItemDetailsPayload, PaymentItemDetails } from '~/api/types/paymentItems';
import { assertExists } from '~/base/assertExists';

export const getPaymentDetailsQueryCategory = 'getPaymentDetails';

export const getPaymentItemDetailsQueryKey = (payload?: GetPaymentItemDetailsPayload): QueryKey => [
  getPaymentDetailsQueryCategory,
  payload,
];

export const getPaymentDetailsQueryOptions = (
  api: VyxApi,
  payload?: GetPaymentItemDetailsPayload,
) => ({
  queryKey: getPaymentItemDetailsQueryKey(payload),
  queryFn: () => api.getPaymentItemDetails(assertExists(payload, 'Expected payload')),
  enabled: Boolean(payload),
});

export const usePaymentDetails = (
  payload?: GetPaymentItemDetailsPayload,
  options?: QueryAccessorOptions<PaymentItemDetails>,
) => useQuery({ ...getPaymentDetailsQueryOptions(useApi(), payload), ...options });
