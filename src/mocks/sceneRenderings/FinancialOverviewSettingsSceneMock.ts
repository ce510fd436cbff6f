import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const FinancialOverviewSettingsSceneMockDK: SceneRendering = {
  id: SceneType.FINANCIAL_OVERVIEW_SETTINGS,
  type: SceneType.FINANCIAL_OVERVIEW_SETTINGS,
  contextModel: {},
};
export const FinancialOverviewSettingsSceneMockFO = FinancialOverviewSettingsSceneMockDK;
export const FinancialOverviewSettingsSceneMockNO = FinancialOverviewSettingsSceneMockDK;
export const FinancialOverviewSettingsSceneMockSE = FinancialOverviewSettingsSceneMockDK;
