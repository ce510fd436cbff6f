import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const MenuRenderingMockDK: SceneRendering = {
  id: 'MENU_SCENE',
  type: SceneType.MENU,
  contextModel: {},
};
export const MenuRenderingMockFO = MenuRenderingMockDK;
export const MenuRenderingMockNO = MenuRenderingMockDK;
export const MenuRenderingMockSE = MenuRenderingMockDK;
