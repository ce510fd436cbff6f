import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type {
  ListPaymentCardsPayload,
  ListPaymentCardsResponse,
  PaymentCard,
} from '~/api/types/cards';
import { assertExists } from '~/base/assertExists';
import { readPaymentCards } from './readPaymentCards';

export const paymentCardsQueryCategory = 'paymentCards';

export const getListPaymentCardsPayloadQueryKey = (payload?: ListPaymentCardsPayload): QueryKey => [
  paymentCardsQueryCategory,
  payload,
];

export const getPaymentCardsQueryOptions = (api: VyxApi, payload?: ListPaymentCardsPayload) => ({
  queryKey: getListPaymentCardsPayloadQueryKey(payload),
  queryFn: () =>
    api.listPaymentCards(assertExists(payload, 'Expected payload to exist in paymentCards query')),
  enabled: payload !== undefined,
  select: readPaymentCards,
});

/** The cards of some agreements or accounts. */
export const usePaymentCards = (
  payload?: ListPaymentCardsPayload,
  options?: QueryAccessorOptions<ListPaymentCardsResponse, readonly PaymentCard[]>,
) => useQuery({ ...getPaymentCardsQueryOptions(useApi(), payload), ...options });
