import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const ActivatePinAcceptMockDK: SceneRendering = {
  id: SceneType.ACTIVATE_PIN_ACCEPT,
  type: SceneType.ACTIVATE_PIN_ACCEPT,
  contextModel: {},
};
export const ActivatePinAcceptMockFO = ActivatePinAcceptMockDK;
export const ActivatePinAcceptMockNO = ActivatePinAcceptMockDK;
export const ActivatePinAcceptMockSE = ActivatePinAcceptMockDK;
