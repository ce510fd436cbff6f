import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const MoreNewsMockDK: SceneRendering = {
  id: SceneType.INVESTMENT_MORE_NEWS,
  type: SceneType.INVESTMENT_MORE_NEWS,
  contextModel: {},
};
export const MoreNewsMockFO = MoreNewsMockDK;
export const MoreNewsMockNO = MoreNewsMockDK;
export const MoreNewsMockSE = MoreNewsMockDK;
