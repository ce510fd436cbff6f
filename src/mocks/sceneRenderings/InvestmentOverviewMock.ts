import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const InvestmentOverviewMockDK: SceneRendering = {
  id: SceneType.INVESTMENT_OVERVIEW,
  type: SceneType.INVESTMENT_OVERVIEW,
  contextModel: {},
};
export const InvestmentOverviewMockFO = InvestmentOverviewMockDK;
export const InvestmentOverviewMockNO = InvestmentOverviewMockDK;
export const InvestmentOverviewMockSE = InvestmentOverviewMockDK;
