import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const DefaultLoginSceneRenderingDK: SceneRendering = {
  id: 'DEFAULT_LOGIN',
  type: SceneType.LOGIN,
  contextModel: {},
};
export const DefaultLoginSceneRenderingFO = DefaultLoginSceneRenderingDK;
export const DefaultLoginSceneRenderingNO = DefaultLoginSceneRenderingDK;
export const DefaultLoginSceneRenderingSE = DefaultLoginSceneRenderingDK;
