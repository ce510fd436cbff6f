import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { MessageSubscriptionEventInfo } from '~/api/types/messageSubscriptions';

export const messageSubscriptionsEventInfoQueryCategory = 'messageSubscriptionsEventInfo';

export const getMessageSubscriptionsEventInfoQueryKey = (): QueryKey => [
  messageSubscriptionsEventInfoQueryCategory,
];

/** What each kind of subscription needs, such as an account. */
export const useMessageSubscriptionsEventInfo = (
  options?: QueryAccessorOptions<readonly MessageSubscriptionEventInfo[]>,
) => {
  const api = useApi();
  return useQuery({
    queryKey: getMessageSubscriptionsEventInfoQueryKey(),
    queryFn: () => api.getMessageSubscriptionsEventInfo(),
    ...options,
  });
};
