import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const InvestmentSummaryMockDK: SceneRendering = {
  id: SceneType.INVESTMENT_SUMMARY,
  type: SceneType.INVESTMENT_SUMMARY,
  contextModel: {},
};
export const InvestmentSummaryMockFO = InvestmentSummaryMockDK;
export const InvestmentSummaryMockNO = InvestmentSummaryMockDK;
export const InvestmentSummaryMockSE = InvestmentSummaryMockDK;
