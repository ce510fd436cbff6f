import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PinLoginMockDK: SceneRendering = {
  id: SceneType.PIN_LOGIN,
  type: SceneType.PIN_LOGIN,
  contextModel: {},
};
export const PinLoginMockFO = PinLoginMockDK;
export const PinLoginMockNO = PinLoginMockDK;
export const PinLoginMockSE = PinLoginMockDK;
