import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const ActivateBiometricMockDK: SceneRendering = {
  id: SceneType.ACTIVATE_BIOMETRIC,
  type: SceneType.ACTIVATE_BIOMETRIC,
  contextModel: {},
};
export const ActivateBiometricMockFO = ActivateBiometricMockDK;
export const ActivateBiometricMockNO = ActivateBiometricMockDK;
export const ActivateBiometricMockSE = ActivateBiometricMockDK;
