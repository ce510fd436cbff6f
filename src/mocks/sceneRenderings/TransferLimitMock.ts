import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const TransferLimitMockDK: SceneRendering = {
  id: SceneType.TRANSFER_LIMIT,
  type: SceneType.TRANSFER_LIMIT,
  contextModel: {},
};
export const TransferLimitMockFO = TransferLimitMockDK;
export const TransferLimitMockNO = TransferLimitMockDK;
export const TransferLimitMockSE = TransferLimitMockDK;
