/*
 * Mock notifications scene whose list comes whole from notificationsMock, so entries are edited
 * there and not here; the FO, NO and SE exports are references to the DK object.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { notificationsMock } from './notificationsMock';

export const NotificationSceneMockDK: SceneRendering = {
  id: 'NOTIFICATIONS',
  type: SceneType.NOTIFICATIONS,
  contextModel: {
    notificationlist: notificationsMock,
  },
};
export const NotificationSceneMockFO = NotificationSceneMockDK;
export const NotificationSceneMockNO = NotificationSceneMockDK;
export const NotificationSceneMockSE = NotificationSceneMockDK;
