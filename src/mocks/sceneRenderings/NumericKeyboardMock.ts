import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const NumericKeyboardMockDK: SceneRendering = {
  id: SceneType.NUMERIC_KEYBOARD,
  type: SceneType.NUMERIC_KEYBOARD,
  contextModel: {},
};
export const NumericKeyboardMockFO = NumericKeyboardMockDK;
export const NumericKeyboardMockNO = NumericKeyboardMockDK;
export const NumericKeyboardMockSE = NumericKeyboardMockDK;
