/*
 * Mock texts for entering the credentials of another bank. It gives the title and the message for
 * an empty required field, but defines no input fields itself.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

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
