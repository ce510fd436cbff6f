import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const DocumentSigningHubSpokeMockDK: SceneRendering = {
  id: SceneType.DOCUMENT_SIGNING_HUB_SPOKE,
  type: SceneType.DOCUMENT_SIGNING_HUB_SPOKE,
  contextModel: {
    sceneTitle: 'Sign document',
  },
  ...unusedSections,
};
export const DocumentSigningHubSpokeMockFO = DocumentSigningHubSpokeMockDK;
export const DocumentSigningHubSpokeMockNO = DocumentSigningHubSpokeMockDK;
export const DocumentSigningHubSpokeMockSE = DocumentSigningHubSpokeMockDK;
