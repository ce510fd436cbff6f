/*
 * Supplies the two headings for sorting accounts, plus the shared unusedSections entries, under
 * four export names.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const AccountOrderOverviewSceneMockDK: SceneRendering = {
  id: SceneType.ACCOUNT_ORDER_OVERVIEW,
  type: SceneType.ACCOUNT_ORDER_OVERVIEW,
  contextModel: {
    sceneTitle: 'Sortér konti',
    accountsTitle: 'Konti',
  },
  ...unusedSections,
};
/**
 * To give one suffix its own text, replace its alias with a separate object; editing the DK object
 * changes them all.
 */
export const AccountOrderOverviewSceneMockFO = AccountOrderOverviewSceneMockDK;
export const AccountOrderOverviewSceneMockNO = AccountOrderOverviewSceneMockDK;
export const AccountOrderOverviewSceneMockSE = AccountOrderOverviewSceneMockDK;
