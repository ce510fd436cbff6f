import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const UserSettingsRenderingMockDK: SceneRendering = {
  id: 'USER_SETTINGS_SCENE',
  type: SceneType.USER_SETTINGS,
  contextModel: {},
};
export const UserSettingsRenderingMockFO = UserSettingsRenderingMockDK;
export const UserSettingsRenderingMockNO = UserSettingsRenderingMockDK;
export const UserSettingsRenderingMockSE = UserSettingsRenderingMockDK;
