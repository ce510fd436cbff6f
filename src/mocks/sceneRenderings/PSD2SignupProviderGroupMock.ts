/*
 * Mock scene for picking within a provider group; it supplies just a title, and the NO and SE
 * exports reuse the DK object.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const PSD2SignupProviderGroupMockDK: SceneRendering = {
  id: SceneType.PSD2_SIGNUP_PROVIDER_GROUP,
  type: SceneType.PSD2_SIGNUP_PROVIDER_GROUP,
  contextModel: {
    sceneTitle: 'Tilføj bank',
  },
  ...unusedSections,
};
export const PSD2SignupProviderGroupMockNO = PSD2SignupProviderGroupMockDK;
export const PSD2SignupProviderGroupMockSE = PSD2SignupProviderGroupMockDK;
