import type { MessageSubscriptionEventInfo } from '~/api/types/messageSubscriptions';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import {
  PushNotificationCategory,
  type PushNotificationCategoryConfig,
} from '../shared/pushNotificationCategories';
import { belongsTo } from '../subscriptionRecords';
import { useGetPushNotificationConfigurations } from '../useGetPushNotificationConfigurations';

const infoTexts = {
  [PushNotificationCategory.BANK_MESSAGE]: 'notificationsFromBankInfoText',
  [PushNotificationCategory.PAYMENT]: 'notificationAboutPaymentsInfoText',
  [PushNotificationCategory.BALANCE]: 'notificationAboutBalanceInfoText',
} as const;

const shouldSelectAccount = (
  eventInfo: readonly MessageSubscriptionEventInfo[],
  category: PushNotificationCategoryConfig,
) =>
  eventInfo.some(
    ({ eventType, rules }) => belongsTo(category, eventType) && rules?.account?.enabled,
  );

/** What the screen of a category says, and whether its messages are about accounts. */
export const useGetConfigurationForCategory = (
  category: PushNotificationCategory,
  eventInfo: readonly MessageSubscriptionEventInfo[],
) => {
  const { labels } = useLabelProvider<(typeof infoTexts)[PushNotificationCategory]>();
  const configurations = useGetPushNotificationConfigurations();
  return {
    pushNotificationInfoText: labels[infoTexts[category]],
    shouldSelectAccount: shouldSelectAccount(eventInfo, configurations[category]),
  };
};
