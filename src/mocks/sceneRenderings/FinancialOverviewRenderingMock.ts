import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const FinancialOverviewRenderingMockDK: SceneRendering = {
  id: 'FINANCIAL_OVERVIEW',
  type: SceneType.FINANCIAL_OVERVIEW,
  contextModel: {},
};
export const FinancialOverviewRenderingMockFO = FinancialOverviewRenderingMockDK;
export const FinancialOverviewRenderingMockNO = FinancialOverviewRenderingMockDK;
export const FinancialOverviewRenderingMockSE = FinancialOverviewRenderingMockDK;
