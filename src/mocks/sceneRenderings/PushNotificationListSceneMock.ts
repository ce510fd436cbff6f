/*
 * Demo content for the list of push notification categories: bank messages, payments and balance.
 * Titles are written here, but the category configurations come from the UI module's fallbacks,
 * and the four exports share one object.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import {
  fallbackBalanceCategoryConfig,
  fallbackBankMessageCategoryConfig,
  fallbackPaymentCategoryConfig,
} from '~/ui/scenes/push-subscriptions/shared/pushNotificationCategories';

/**
 * The fallback configurations are referenced, not copied, so a change in the UI module's category
 * definitions also changes this mock.
 */
export const PushNotificationListSceneMockDK: SceneRendering = {
  id: SceneType.PUSH_NOTIFICATIONS_LIST,
  type: SceneType.PUSH_NOTIFICATIONS_LIST,
  contextModel: {
    sceneTitle: 'Push notifikationer',
    notificationsFromBankText: 'Beskeder fra banken',
    notificationAboutPaymentsText: 'Betalinger',
    notificationAboutBalanceText: 'Saldo',
    notificationDisabledText: 'tilmeldt',
    notificationEnabledText: 'ikke tilmeldt',
    bankMessageCategoryConfig: fallbackBankMessageCategoryConfig,
    balanceCategoryConfig: fallbackBalanceCategoryConfig,
    paymentCategoryConfig: fallbackPaymentCategoryConfig,
  },
};
export const PushNotificationListSceneMockFO = PushNotificationListSceneMockDK;
export const PushNotificationListSceneMockNO = PushNotificationListSceneMockDK;
export const PushNotificationListSceneMockSE = PushNotificationListSceneMockDK;
