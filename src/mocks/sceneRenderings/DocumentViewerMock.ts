import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const DocumentViewerMockDK: SceneRendering = {
  id: SceneType.DOCUMENT_VIEWER,
  type: SceneType.DOCUMENT_VIEWER,
  contextModel: {},
};
export const DocumentViewerMockFO = DocumentViewerMockDK;
export const DocumentViewerMockNO = DocumentViewerMockDK;
export const DocumentViewerMockSE = DocumentViewerMockDK;
