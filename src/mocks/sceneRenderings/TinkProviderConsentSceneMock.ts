import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';

export const TinkProviderConsentSceneMockDK: SceneRendering = {
  id: SceneType.TINK_PROVIDER_CONSENT,
  type: SceneType.TINK_PROVIDER_CONSENT,
  contextModel: {
    sceneTitle: 'Samtykke',
    buttonLabel: 'Luk',
    consentNotFoundText: 'Samtykket kunne ikke findes. Prøv igen senere.',
  },
};
export const TinkProviderConsentSceneMockFO = TinkProviderConsentSceneMockDK;
export const TinkProviderConsentSceneMockNO = TinkProviderConsentSceneMockDK;
export const TinkProviderConsentSceneMockSE = TinkProviderConsentSceneMockDK;
