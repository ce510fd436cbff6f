import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const SecurityOrderDetailsSceneMockDK: SceneRendering = {
  id: SceneType.SECURITY_ORDER_DETAILS,
  type: SceneType.SECURITY_ORDER_DETAILS,
  contextModel: {},
};
export const SecurityOrderDetailsSceneMockFO = SecurityOrderDetailsSceneMockDK;
export const SecurityOrderDetailsSceneMockNO = SecurityOrderDetailsSceneMockDK;
export const SecurityOrderDetailsSceneMockSE = SecurityOrderDetailsSceneMockDK;
