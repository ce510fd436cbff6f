import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const AccountOrderOverviewSceneMockDK: SceneRendering = {
  id: SceneType.ACCOUNT_ORDER_OVERVIEW,
  type: SceneType.ACCOUNT_ORDER_OVERVIEW,
  contextModel: {},
};
export const AccountOrderOverviewSceneMockFO = AccountOrderOverviewSceneMockDK;
export const AccountOrderOverviewSceneMockNO = AccountOrderOverviewSceneMockDK;
export const AccountOrderOverviewSceneMockSE = AccountOrderOverviewSceneMockDK;
