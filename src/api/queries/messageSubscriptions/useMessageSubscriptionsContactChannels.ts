import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { MessageSubscriptionContactChannel } from '~/api/types/messageSubscriptions';

export const messageSubscriptionsContactChannelsQueryCategory =
  'messageSubscriptionsContactChannels';

export const getMessageSubscriptionsContactChannelsQueryKey = (): QueryKey => [
  messageSubscriptionsContactChannelsQueryCategory,
];

export const messageSubscriptionsContactChannelsQueryOptions = (api: VyxApi) => ({
  queryKey: getMessageSubscriptionsContactChannelsQueryKey(),
  queryFn: () => api.getMessageSubscriptionsContactChannels(),
});

/** Where the bank can reach the customer: mail addresses, phone numbers, and phones with the app. */
export const useMessageSubscriptionsContactChannels = (
  options?: QueryAccessorOptions<readonly MessageSubscriptionContactChannel[]>,
) => useQuery({ ...messageSubscriptionsContactChannelsQueryOptions(useApi()), ...options });
