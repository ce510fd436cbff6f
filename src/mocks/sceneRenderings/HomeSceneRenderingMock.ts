import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const HomeSceneRenderingMockDK: SceneRendering = {
  id: SceneType.HOME,
  type: SceneType.HOME,
  contextModel: {},
};
export const HomeSceneRenderingMockFO = HomeSceneRenderingMockDK;
export const HomeSceneRenderingMockNO = HomeSceneRenderingMockDK;
export const HomeSceneRenderingMockSE = HomeSceneRenderingMockDK;
