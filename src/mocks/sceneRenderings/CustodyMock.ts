import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const CustodyMockDK: SceneRendering = {
  id: SceneType.CUSTODY,
  type: SceneType.CUSTODY,
  contextModel: {},
};
export const CustodyMockFO = CustodyMockDK;
export const CustodyMockNO = CustodyMockDK;
export const CustodyMockSE = CustodyMockDK;
