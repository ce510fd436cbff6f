import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const ReceiversListMockDK: SceneRendering = {
  id: SceneType.RECEIVERS_LIST,
  type: SceneType.RECEIVERS_LIST,
  contextModel: {},
};
export const ReceiversListMockFO = ReceiversListMockDK;
export const ReceiversListMockNO = ReceiversListMockDK;
export const ReceiversListMockSE = ReceiversListMockDK;
