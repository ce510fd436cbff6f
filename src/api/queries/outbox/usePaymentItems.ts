import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { ListPaymentItemsPayload, PaymentItem } from '~/api/types/paymentItems';

export const paymentItemsQueryCategory = 'paymentItems';

export const getPaymentItemsQueryKey = (payload: ListPaymentItemsPayload): QueryKey => [
  paymentItemsQueryCategory,
  payload,
];

export const getPaymentItemsQueryOptions = (api: VyxApi, payload: ListPaymentItemsPayload) => ({
  queryKey: getPaymentItemsQueryKey(payload),
  queryFn: async () => (await api.listPaymentItems(payload)).items ?? [],
  // Others may have approved some, or the customer at the computer.
  staleTime: 30_000,
});

/** What waits for the customer's approval, or was refused. */
export const usePaymentItems = (
  payload: ListPaymentItemsPayload,
  options?: QueryAccessorOptions<readonly PaymentItem[]>,
) => useQuery({ ...getPaymentItemsQueryOptions(useApi(), payload), ...options });
