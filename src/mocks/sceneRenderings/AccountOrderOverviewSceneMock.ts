import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';
import { SceneType } from '~/ui/navigation5/SceneType';

export const AccountOrderOverviewSceneMockDK: SceneRendering = {
  id: SceneType.ACCOUNT_ORDER_OVERVIEW,
  type: SceneType.ACCOUNT_ORDER_OVERVIEW,
  contextModel: {
    sceneTitle: 'Sortér konti',
    accountsTitle: 'Konti',
  },
  ...unusedSections,
};
export const AccountOrderOverviewSceneMockFO = AccountOrderOverviewSceneMockDK;
export const AccountOrderOverviewSceneMockNO = AccountOrderOverviewSceneMockDK;
export const AccountOrderOverviewSceneMockSE = AccountOrderOverviewSceneMockDK;
