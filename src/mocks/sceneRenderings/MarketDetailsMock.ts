import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const MarketDetailsMockDK: SceneRendering = {
  id: SceneType.MARKET_DETAILS,
  type: SceneType.MARKET_DETAILS,
  contextModel: {},
};
export const MarketDetailsMockFO = MarketDetailsMockDK;
export const MarketDetailsMockNO = MarketDetailsMockDK;
export const MarketDetailsMockSE = MarketDetailsMockDK;
