import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const applePaySplashRoutes: SceneRoutes = {
  [SceneType.APPLE_PAY_SPLASH_SCREEN]: {
    shownAs: 'page',
    load: () => import('./ApplePaySplashScreenScene').then((m) => m.ApplePaySplashScreenScene),
  },
};
