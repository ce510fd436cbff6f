import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PSD2SignupConsentMockDK: SceneRendering = {
  id: SceneType.PSD2_SIGNUP_CONSENT,
  type: SceneType.PSD2_SIGNUP_CONSENT,
  contextModel: {},
};
export const PSD2SignupConsentMockFO = PSD2SignupConsentMockDK;
export const PSD2SignupConsentMockNO = PSD2SignupConsentMockDK;
export const PSD2SignupConsentMockSE = PSD2SignupConsentMockDK;
