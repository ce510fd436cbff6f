import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PushNotificationSubscriptionSceneMockDK: SceneRendering = {
  id: SceneType.PUSH_NOTIFICATION_SUBSCRIPTION,
  type: SceneType.PUSH_NOTIFICATION_SUBSCRIPTION,
  contextModel: {},
};
export const PushNotificationSubscriptionSceneMockFO = PushNotificationSubscriptionSceneMockDK;
export const PushNotificationSubscriptionSceneMockNO = PushNotificationSubscriptionSceneMockDK;
export const PushNotificationSubscriptionSceneMockSE = PushNotificationSubscriptionSceneMockDK;
