import { useSelector } from 'react-redux';
import { useMessageSubscriptions } from '~/api/queries/messageSubscriptions/useMessageSubscriptions';
import { useMessageSubscriptionsContactChannels } from '~/api/queries/messageSubscriptions/useMessageSubscriptionsContactChannels';
import { useDebitAllowedAccounts } from '~/core/accountHolders/usePayableAccounts';
import { appStatusSelector } from '~/core/appStatus/appStatusReducer';
import type { PushNotificationCategory } from '../shared/pushNotificationCategories';
import { belongsTo, getEntriesOfPhone } from '../subscriptionRecords';
import { useGetPushNotificationConfigurations } from '../useGetPushNotificationConfigurations';

/** What the bank tells this phone at the moment. */
export const usePushNotificationSubscriptionStatus = () => {
  const deviceId = useSelector(appStatusSelector.deviceId);
  const configurations = useGetPushNotificationConfigurations();
  const contactChannels = useMessageSubscriptionsContactChannels();
  const subscriptions = useMessageSubscriptions();
  const accounts = useDebitAllowedAccounts();

  const entries = getEntriesOfPhone(
    {
      subscriptions: subscriptions.data ?? [],
      contactChannels: contactChannels.data ?? [],
      accounts: accounts.accounts,
    },
    deviceId,
  );
  return {
    // After a change, the earlier answers are wrong: nobody should go on from them.
    loading: contactChannels.isFetching || subscriptions.isFetching || accounts.isLoading,
    error: contactChannels.error ?? subscriptions.error ?? accounts.error,
    getSubscriptions: (category: PushNotificationCategory) =>
      entries.filter(({ subscriptionType }) =>
        belongsTo(configurations[category], subscriptionType),
      ),
  };
};
