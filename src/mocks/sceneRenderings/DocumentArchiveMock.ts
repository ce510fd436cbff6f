import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const DocumentArchiveMockDK: SceneRendering = {
  id: SceneType.DOCUMENT_ARCHIVE,
  type: SceneType.DOCUMENT_ARCHIVE,
  contextModel: {},
};
export const DocumentArchiveMockFO = DocumentArchiveMockDK;
export const DocumentArchiveMockNO = DocumentArchiveMockDK;
export const DocumentArchiveMockSE = DocumentArchiveMockDK;
