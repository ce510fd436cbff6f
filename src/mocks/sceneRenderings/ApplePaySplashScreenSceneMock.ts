import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const ApplePaySplashScreenSceneMockDK: SceneRendering = {
  id: SceneType.APPLE_PAY_SPLASH_SCREEN,
  type: SceneType.APPLE_PAY_SPLASH_SCREEN,
  contextModel: {},
};
export const ApplePaySplashScreenSceneMockFO = ApplePaySplashScreenSceneMockDK;
export const ApplePaySplashScreenSceneMockNO = ApplePaySplashScreenSceneMockDK;
export const ApplePaySplashScreenSceneMockSE = ApplePaySplashScreenSceneMockDK;
