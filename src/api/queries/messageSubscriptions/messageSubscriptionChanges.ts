import { useMutation } from '@tanstack/react-query';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import type {
  MessageSubscriptionEvent,
  PushNotificationsEnrollmentRequest,
} from '~/api/types/messageSubscriptions';
import { getMessageSubscriptionsContactChannelsQueryKey } from './useMessageSubscriptionsContactChannels';

/** Makes this phone one of the places where the bank can reach the customer. */
export const usePushNotificationsEnrollment = () => {
  const api = useApi();
  return useMutation({
    mutationFn: (phone: PushNotificationsEnrollmentRequest) =>
      api.pushNotificationsEnrollment(phone),
    onSuccess: () =>
      queryClient.invalidateQueries({ queryKey: getMessageSubscriptionsContactChannelsQueryKey() }),
  });
};

/** They count once the customer has signed what this answers. */
export const useAddMessageSubscriptionsEvent = () => {
  const api = useApi();
  return useMutation({
    mutationFn: (events: readonly MessageSubscriptionEvent[]) =>
      api.addMessageSubscriptionsEvent(events),
  });
};

/** As above. */
export const useRevokeMessageSubscription = () => {
  const api = useApi();
  return useMutation({
    mutationFn: (subscriptionId: string) => api.revokeMessageSubscription({ subscriptionId }),
  });
};
