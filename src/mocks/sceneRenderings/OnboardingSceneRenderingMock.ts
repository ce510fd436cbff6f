/*
 * Mock content for an onboarding scene: three slides plus the texts for moving on, skipping and
 * closing. Image addresses are resolved through getDemoFileAddress once, while the module loads.
 * The one resulting object then serves all four country exports.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { getDemoFileAddress } from '~/platform/demoFiles/getDemoFileAddress';

/**
 * Each slide carries its own accessibilityLabel beside the image, so swapping a picture means
 * rewriting that label too. Slide ids run from '01' to '03' in array order.
 */
export const OnboardingSceneRenderingMockDK: SceneRendering = {
  id: 'ONBAORDING',
  type: SceneType.ONBAORDING,
  contextModel: {
    nextButtonText: 'Næste',
    skipButtonText: 'Spring over',
    closeButtontext: 'Kom i gang',
    slides: [
      {
        id: '01',
        header: 'Nemt og hurtigt at overføre penge',
        image: getDemoFileAddress('onboarding-1.png'),
        accessibilityLabel: 'Knappen til hurtige overførsler',
      },
      {
        id: '02',
        header: 'Dine favoritkonti på forsiden',
        image: getDemoFileAddress('onboarding-2.png'),
        accessibilityLabel: 'Forsidens konti viser dine favoritkonti',
      },
      {
        id: '03',
        header: 'Kom godt i gang',
        image: getDemoFileAddress('onboarding-3.png'),
        accessibilityLabel: 'Sådan kommer du godt i gang',
      },
    ],
  },
};
export const OnboardingSceneRenderingMockFO = OnboardingSceneRenderingMockDK;
export const OnboardingSceneRenderingMockNO = OnboardingSceneRenderingMockDK;
export const OnboardingSceneRenderingMockSE = OnboardingSceneRenderingMockDK;
