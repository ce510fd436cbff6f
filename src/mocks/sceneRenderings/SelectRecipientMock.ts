import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const SelectRecipientMockDK: SceneRendering = {
  id: 'SELECT_RECIPIENT',
  type: SceneType.SELECT_RECIPIENT,
  contextModel: {},
};
export const SelectRecipientMockFO = SelectRecipientMockDK;
export const SelectRecipientMockNO = SelectRecipientMockDK;
export const SelectRecipientMockSE = SelectRecipientMockDK;
