import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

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
