import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const pushSubscriptionsRoutes: SceneRoutes = {
  [SceneType.PUSH_NOTIFICATIONS_LIST]: {
    shownAs: 'page',
    load: () =>
      import('./list/PushNotificationsListScene').then((m) => m.PushNotificationsListScene),
  },
  [SceneType.PUSH_NOTIFICATION_SUBSCRIPTION]: {
    shownAs: 'sheet',
    load: () =>
      import('./category/PushNotificationSubscriptionScene').then(
        (m) => m.PushNotificationSubscriptionScene,
      ),
  },
  [SceneType.PUSH_NOTIFICATION_SUBSCRIPTION_ACCOUNT_SELECTION]: {
    shownAs: 'sheet',
    load: () =>
      import('./account/AccountSelectionScene').then(
        (m) => m.PushNotificationSubscriptionAccountSelectionScene,
      ),
  },
  [SceneType.PUSH_NOTIFICATION_SUBSCRIPTION_ACCOUNT_CONFIGURE]: {
    shownAs: 'sheet',
    load: () =>
      import('./account/AccountConfigureScene').then(
        (m) => m.PushNotificationSubscriptionAccountConfigureScene,
      ),
  },
};
