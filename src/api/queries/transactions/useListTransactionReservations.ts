import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { TransactionReservation } from '~/api/types/transactions';
import { assertIsDefined } from '~/base/errors/errors';

type Payload = { readonly accountCombinedKey: string };

export const listTransactionReservationsQueryCategory = 'listTransactionReservations';

export const getListTransactionReservationsQueryKey = (payload?: Payload): QueryKey => [
  listTransactionReservationsQueryCategory,
  payload,
];

export const listTransactionReservationsQueryOptions = (api: VyxApi, payload?: Payload) => ({
  queryKey: getListTransactionReservationsQueryKey(payload),
  queryFn: async () => {
    assertIsDefined(payload, 'Expected payload');
    const { reservations } = await api.listTransactionReservations(payload);
    return (reservations ?? []).toSorted((first, second) => first.sortingKey - second.sortingKey);
  },
  enabled: Boolean(payload),
});

export const useListTransactionReservations = (
  payload?: Payload,
  options?: QueryAccessorOptions<TransactionReservation[]>,
) => useQuery({ ...listTransactionReservationsQueryOptions(useApi(), payload), ...options });
