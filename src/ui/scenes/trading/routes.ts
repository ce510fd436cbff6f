import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const tradingRoutes: SceneRoutes = {
  [SceneType.SECURITY_TRADE]: {
    load: () => import('./security/SecurityTradeScene').then((m) => m.SecurityTradeScene),
  },
};
