import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const ReorderCardMockDK: SceneRendering = {
  id: SceneType.REORDER_CARD,
  type: SceneType.REORDER_CARD,
  contextModel: {},
};
export const ReorderCardMockFO = ReorderCardMockDK;
export const ReorderCardMockNO = ReorderCardMockDK;
export const ReorderCardMockSE = ReorderCardMockDK;
