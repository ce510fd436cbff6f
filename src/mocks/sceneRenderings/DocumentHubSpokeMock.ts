import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';
import { SceneType } from '~/ui/navigation5/SceneType';

export const DocumentHubSpokeMockDK: SceneRendering = {
  id: SceneType.DOCUMENT_HUB_SPOKE,
  type: SceneType.DOCUMENT_HUB_SPOKE,
  contextModel: {
    sceneTitle: 'Dokumenter',
  },
  ...unusedSections,
};
export const DocumentHubSpokeMockFO = DocumentHubSpokeMockDK;
export const DocumentHubSpokeMockNO = DocumentHubSpokeMockDK;
export const DocumentHubSpokeMockSE = DocumentHubSpokeMockDK;
