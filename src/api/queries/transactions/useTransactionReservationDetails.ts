import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { TransactionReservationDetails } from '~/api/types/transactions';
import { assertExists } from '~/base/assertExists';

type Payload = { readonly reservationCombinedKey: string };

export const transactionReservationDetailsQueryCategory = 'transactionReservationDetails';

export const getTransactionReservationDetailsQueryKey = (payload?: Payload): QueryKey => [
  transactionReservationDetailsQueryCategory,
  payload,
];

export const getTransactionReservationDetailsQueryOptions = (api: VyxApi, payload?: Payload) => ({
  queryKey: getTransactionReservationDetailsQueryKey(payload),
  queryFn: () => api.getTransactionReservationDetails(assertExists(payload, 'Expected payload')),
  enabled: Boolean(payload),
});

export const useTransactionReservationDetails = (
  payload?: Payload,
  options?: QueryAccessorOptions<TransactionReservationDetails>,
) => useQuery({ ...getTransactionReservationDetailsQueryOptions(useApi(), payload), ...options });
