import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const SortAccountsMockDK: SceneRendering = {
  id: SceneType.SORT_ACCOUNTS,
  type: SceneType.SORT_ACCOUNTS,
  contextModel: {},
};
export const SortAccountsMockFO = SortAccountsMockDK;
export const SortAccountsMockNO = SortAccountsMockDK;
export const SortAccountsMockSE = SortAccountsMockDK;
