import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const ActivatePinRepeatMockDK: SceneRendering = {
  id: SceneType.ACTIVATE_PIN_REPEAT,
  type: SceneType.ACTIVATE_PIN_REPEAT,
  contextModel: {},
};
export const ActivatePinRepeatMockFO = ActivatePinRepeatMockDK;
export const ActivatePinRepeatMockNO = ActivatePinRepeatMockDK;
export const ActivatePinRepeatMockSE = ActivatePinRepeatMockDK;
