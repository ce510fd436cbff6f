import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const FundTradeMockDK: SceneRendering = {
  id: SceneType.FUND_TRADE,
  type: SceneType.FUND_TRADE,
  contextModel: {},
};
export const FundTradeMockFO = FundTradeMockDK;
export const FundTradeMockNO = FundTradeMockDK;
export const FundTradeMockSE = FundTradeMockDK;
