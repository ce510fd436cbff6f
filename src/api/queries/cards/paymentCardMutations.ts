import { useMutation } from '@tanstack/react-query';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import type {
  OrderCardPayload,
  PaymentCardKeyPayload,
  RemoveTokenPaymentCardPayload,
} from '~/api/types/cards';
import { paymentCardsQueryCategory } from './usePaymentCards';

/** The card is blocked when the customer has signed the answer. */
export const useBlockPaymentCard = () => {
  const api = useApi();
  return useMutation({
    mutationFn: (payload: PaymentCardKeyPayload) => api.blockPaymentCard(payload),
  });
};

/** A new card is sent when the customer has signed the answer. */
export const useReorderCard = () => {
  const api = useApi();
  return useMutation({
    mutationFn: (payload: PaymentCardKeyPayload) => api.reorderCard(payload),
  });
};

export const useOrderCard = () => {
  const api = useApi();
  return useMutation({ mutationFn: (payload: OrderCardPayload) => api.orderCard(payload) });
};

/** Takes a card out of a wallet on one device. */
export const useRemoveTokenPaymentCard = () => {
  const api = useApi();
  return useMutation({
    mutationFn: (payload: RemoveTokenPaymentCardPayload) => api.removeTokenPaymentCard(payload),
    onSuccess: () => queryClient.invalidateQueries({ queryKey: [paymentCardsQueryCategory] }),
  });
};
