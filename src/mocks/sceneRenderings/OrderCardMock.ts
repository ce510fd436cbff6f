import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const OrderCardMockDK: SceneRendering = {
  id: SceneType.ORDER_CARD,
  type: SceneType.ORDER_CARD,
  contextModel: {},
};
export const OrderCardMockFO = OrderCardMockDK;
export const OrderCardMockNO = OrderCardMockDK;
export const OrderCardMockSE = OrderCardMockDK;
