import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const FundListBuyMockDK: SceneRendering = {
  id: SceneType.FUND_LIST_BUY,
  type: SceneType.FUND_LIST_BUY,
  contextModel: {},
};
export const FundListBuyMockFO = FundListBuyMockDK;
export const FundListBuyMockNO = FundListBuyMockDK;
export const FundListBuyMockSE = FundListBuyMockDK;
