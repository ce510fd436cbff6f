import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';
import { SceneType } from '~/ui/navigation5/SceneType';

export const FinancialOverviewSettingsSceneMockDK: SceneRendering = {
  id: SceneType.FINANCIAL_OVERVIEW_SETTINGS,
  type: SceneType.FINANCIAL_OVERVIEW_SETTINGS,
  contextModel: {
    sceneTitle: 'Sortér konti',
    agreementsTitle: 'Aftaler',
  },
  ...unusedSections,
};
export const FinancialOverviewSettingsSceneMockFO = FinancialOverviewSettingsSceneMockDK;
export const FinancialOverviewSettingsSceneMockNO = FinancialOverviewSettingsSceneMockDK;
export const FinancialOverviewSettingsSceneMockSE = FinancialOverviewSettingsSceneMockDK;
