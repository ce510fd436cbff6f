import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const OnboardingSceneRenderingMockDK: SceneRendering = {
  id: 'ONBAORDING',
  type: SceneType.ONBAORDING,
  contextModel: {},
};
export const OnboardingSceneRenderingMockFO = OnboardingSceneRenderingMockDK;
export const OnboardingSceneRenderingMockNO = OnboardingSceneRenderingMockDK;
export const OnboardingSceneRenderingMockSE = OnboardingSceneRenderingMockDK;
