import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import {
  fallbackBalanceCategoryConfig,
  fallbackBankMessageCategoryConfig,
  fallbackPaymentCategoryConfig,
  PushNotificationCategory,
  type PushNotificationCategoryConfig,
} from './shared/pushNotificationCategories';

type Configurations = {
  bankMessageCategoryConfig?: PushNotificationCategoryConfig | null;
  paymentCategoryConfig?: PushNotificationCategoryConfig | null;
  balanceCategoryConfig?: PushNotificationCategoryConfig | null;
};

/** What each category offers at this bank. */
export const useGetPushNotificationConfigurations = (): Readonly<
  Record<PushNotificationCategory, PushNotificationCategoryConfig>
> => {
  const { labels } = useLabelProvider<Configurations>(SceneType.PUSH_NOTIFICATIONS_LIST);
  return {
    [PushNotificationCategory.BANK_MESSAGE]:
      labels.bankMessageCategoryConfig ?? fallbackBankMessageCategoryConfig,
    [PushNotificationCategory.PAYMENT]:
      labels.paymentCategoryConfig ?? fallbackPaymentCategoryConfig,
    [PushNotificationCategory.BALANCE]:
      labels.balanceCategoryConfig ?? fallbackBalanceCategoryConfig,
  };
};
