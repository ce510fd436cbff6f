import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const SecurityTradeMockDK: SceneRendering = {
  id: SceneType.SECURITY_TRADE,
  type: SceneType.SECURITY_TRADE,
  contextModel: {},
};
export const SecurityTradeMockFO = SecurityTradeMockDK;
export const SecurityTradeMockNO = SecurityTradeMockDK;
export const SecurityTradeMockSE = SecurityTradeMockDK;
