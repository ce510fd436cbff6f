import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const WebviewContentMockDK: SceneRendering = {
  id: SceneType.WEBVIEW_CONTENT,
  type: SceneType.WEBVIEW_CONTENT,
  contextModel: {},
};
export const WebviewContentMockFO = WebviewContentMockDK;
export const WebviewContentMockNO = WebviewContentMockDK;
export const WebviewContentMockSE = WebviewContentMockDK;
