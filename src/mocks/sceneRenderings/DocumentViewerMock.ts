import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const DocumentViewerMockDK: SceneRendering = {
  id: SceneType.DOCUMENT_VIEWER,
  type: SceneType.DOCUMENT_VIEWER,
  contextModel: {
    sceneTitle: 'Dokument',
  },
  ...unusedSections,
};
export const DocumentViewerMockFO = DocumentViewerMockDK;
export const DocumentViewerMockNO = DocumentViewerMockDK;
export const DocumentViewerMockSE = DocumentViewerMockDK;
