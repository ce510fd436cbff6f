import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const RecurringTransferCreateEditSceneMockDK: SceneRendering = {
  id: SceneType.RECURRING_TRANSFER_CREATE_EDIT,
  type: SceneType.RECURRING_TRANSFER_CREATE_EDIT,
  contextModel: {},
};
export const RecurringTransferCreateEditSceneMockFO = RecurringTransferCreateEditSceneMockDK;
export const RecurringTransferCreateEditSceneMockNO = RecurringTransferCreateEditSceneMockDK;
export const RecurringTransferCreateEditSceneMockSE = RecurringTransferCreateEditSceneMockDK;
