import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PushNotificationListSceneMockDK: SceneRendering = {
  id: SceneType.PUSH_NOTIFICATIONS_LIST,
  type: SceneType.PUSH_NOTIFICATIONS_LIST,
  contextModel: {},
};
export const PushNotificationListSceneMockFO = PushNotificationListSceneMockDK;
export const PushNotificationListSceneMockNO = PushNotificationListSceneMockDK;
export const PushNotificationListSceneMockSE = PushNotificationListSceneMockDK;
