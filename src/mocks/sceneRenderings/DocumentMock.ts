import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const DocumentMockDK: SceneRendering = {
  id: SceneType.DOCUMENT,
  type: SceneType.DOCUMENT,
  contextModel: {},
};
export const DocumentMockFO = DocumentMockDK;
export const DocumentMockNO = DocumentMockDK;
export const DocumentMockSE = DocumentMockDK;
