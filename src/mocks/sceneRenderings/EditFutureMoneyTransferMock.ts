import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const EditFutureMoneyTransferMockDK: SceneRendering = {
  id: SceneType.EDIT_FUTURE_MONEY_TRANSFER,
  type: SceneType.EDIT_FUTURE_MONEY_TRANSFER,
  contextModel: {},
};
export const EditFutureMoneyTransferMockFO = EditFutureMoneyTransferMockDK;
export const EditFutureMoneyTransferMockNO = EditFutureMoneyTransferMockDK;
export const EditFutureMoneyTransferMockSE = EditFutureMoneyTransferMockDK;
