import { SceneType } from '~/ui/navigation5/SceneType';
import type { SceneRoutes } from '~/ui/navigation5/stacks/SceneRoute';

export const applePaySplashRoutes: SceneRoutes = {
  [SceneType.APPLE_PAY_SPLASH_SCREEN]: {
    load: () => import('./ApplePaySplashScreenScene').then((m) => m.ApplePaySplashScreenScene),
  },
};
