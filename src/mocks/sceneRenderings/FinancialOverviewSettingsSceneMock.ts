/*
 * Holds the title and the agreements heading for the scene where accounts are sorted, shared as
 * one object by the four exports.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The title repeats the wording of editAccountsButtonLabel and contextMenuSortAccount in the
 * financial overview, so reword them together.
 */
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
