import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PSD2SignupAdditionalBanksMockDK: SceneRendering = {
  id: SceneType.PSD2_SIGNUP_ADDITIONAL_BANKS,
  type: SceneType.PSD2_SIGNUP_ADDITIONAL_BANKS,
  contextModel: {},
};
export const PSD2SignupAdditionalBanksMockFO = PSD2SignupAdditionalBanksMockDK;
export const PSD2SignupAdditionalBanksMockNO = PSD2SignupAdditionalBanksMockDK;
export const PSD2SignupAdditionalBanksMockSE = PSD2SignupAdditionalBanksMockDK;
