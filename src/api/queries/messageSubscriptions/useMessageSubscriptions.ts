import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { MessageSubscription } from '~/api/types/messageSubscriptions';

export const messageSubscriptionsQueryCategory = 'messageSubscriptions';

export const getMessageSubscriptionsQueryKey = (): QueryKey => [messageSubscriptionsQueryCategory];

/** What the bank tells the customer of, and where. */
export const useMessageSubscriptions = (
  options?: QueryAccessorOptions<readonly MessageSubscription[]>,
) => {
  const api = useApi();
  return useQuery({
    queryKey: getMessageSubscriptionsQueryKey(),
    queryFn: () => api.listMessageSubscriptions(),
    ...options,
  });
};
