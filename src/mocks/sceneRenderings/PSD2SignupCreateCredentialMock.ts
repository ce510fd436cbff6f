import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PSD2SignupCreateCredentialMockDK: SceneRendering = {
  id: SceneType.PSD2_SIGNUP_CREATE_CREDENTIAL,
  type: SceneType.PSD2_SIGNUP_CREATE_CREDENTIAL,
  contextModel: {
    sceneTitle: 'Brugeroplysninger',
    fieldRequiredErrorMessage: 'Feltet skal udfyldes',
  },
  ...unusedSections,
};
export const PSD2SignupCreateCredentialMockFO = PSD2SignupCreateCredentialMockDK;
export const PSD2SignupCreateCredentialMockNO = PSD2SignupCreateCredentialMockDK;
export const PSD2SignupCreateCredentialMockSE = PSD2SignupCreateCredentialMockDK;
