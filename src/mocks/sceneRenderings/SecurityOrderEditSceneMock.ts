import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const SecurityOrderEditSceneMockDK: SceneRendering = {
  id: SceneType.SECURITY_ORDER_EDIT,
  type: SceneType.SECURITY_ORDER_EDIT,
  contextModel: {},
};
export const SecurityOrderEditSceneMockFO = SecurityOrderEditSceneMockDK;
export const SecurityOrderEditSceneMockNO = SecurityOrderEditSceneMockDK;
export const SecurityOrderEditSceneMockSE = SecurityOrderEditSceneMockDK;
