import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const TermsSceneRenderingMockDK: SceneRendering = {
  id: 'TERMS',
  type: SceneType.TERMS,
  contextModel: {},
};
export const TermsSceneRenderingMockFO = TermsSceneRenderingMockDK;
export const TermsSceneRenderingMockNO = TermsSceneRenderingMockDK;
export const TermsSceneRenderingMockSE = TermsSceneRenderingMockDK;
