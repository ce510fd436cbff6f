import { useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { OrderStatusBankIdNorwayPayload } from '~/api/types/bankId';
import { SigningStatus } from '~/api/types/enums';

const POLLING_INTERVAL = 3000;

const finalStatuses: readonly (SigningStatus | undefined)[] = [
  SigningStatus.SIGNING_CANCELLED,
  SigningStatus.SIGNING_ERROR,
  SigningStatus.SIGNING_COMPLETED,
];

export const shouldStopPolling = (status?: SigningStatus) => finalStatuses.includes(status);

/** Follows an order until its documents are signed, or won't be. */
export const useOrderStatusBankIdNorway = (payload: OrderStatusBankIdNorwayPayload) => {
  const api = useApi();
  return useQuery({
    queryKey: ['orderStatusBankIdNorway', payload],
    queryFn: () => api.orderStatusBankIdNorway(payload),
    refetchInterval: ({ state }) => !shouldStopPolling(state.data?.status) && POLLING_INTERVAL,
  });
};
