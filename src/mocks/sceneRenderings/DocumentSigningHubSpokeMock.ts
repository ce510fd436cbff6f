import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const DocumentSigningHubSpokeMockDK: SceneRendering = {
  id: SceneType.DOCUMENT_SIGNING_HUB_SPOKE,
  type: SceneType.DOCUMENT_SIGNING_HUB_SPOKE,
  contextModel: {},
};
export const DocumentSigningHubSpokeMockFO = DocumentSigningHubSpokeMockDK;
export const DocumentSigningHubSpokeMockNO = DocumentSigningHubSpokeMockDK;
export const DocumentSigningHubSpokeMockSE = DocumentSigningHubSpokeMockDK;
