import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const ForeignTransferMockDK: SceneRendering = {
  id: SceneType.FOREIGN_TRANSFER,
  type: SceneType.FOREIGN_TRANSFER,
  contextModel: {},
};
export const ForeignTransferMockFO = ForeignTransferMockDK;
export const ForeignTransferMockNO = ForeignTransferMockDK;
export const ForeignTransferMockSE = ForeignTransferMockDK;
