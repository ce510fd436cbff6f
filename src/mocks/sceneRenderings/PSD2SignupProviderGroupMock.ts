import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PSD2SignupProviderGroupMockDK: SceneRendering = {
  id: SceneType.PSD2_SIGNUP_PROVIDER_GROUP,
  type: SceneType.PSD2_SIGNUP_PROVIDER_GROUP,
  contextModel: {},
};
export const PSD2SignupProviderGroupMockNO = PSD2SignupProviderGroupMockDK;
export const PSD2SignupProviderGroupMockSE = PSD2SignupProviderGroupMockDK;
