import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const EditTransactionTextMockDK: SceneRendering = {
  id: SceneType.EDIT_TRANSACTION_TEXT,
  type: SceneType.EDIT_TRANSACTION_TEXT,
  contextModel: {},
};
export const EditTransactionTextMockFO = EditTransactionTextMockDK;
export const EditTransactionTextMockNO = EditTransactionTextMockDK;
export const EditTransactionTextMockSE = EditTransactionTextMockDK;
