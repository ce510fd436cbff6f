import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const WebviewContentMockDK: SceneRendering = {
  id: SceneType.WEBVIEW_CONTENT,
  type: SceneType.WEBVIEW_CONTENT,
  contextModel: {
    sceneTitle: 'Information',
    blobErrorTitle: 'The PDF cannot be downloaded',
    blobErrorMessage: 'Please log in to the web bank to download a PDF of a general meeting.',
  },
  ...unusedSections,
};
export const WebviewContentMockFO = WebviewContentMockDK;
export const WebviewContentMockNO = WebviewContentMockDK;
export const WebviewContentMockSE = WebviewContentMockDK;
