import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const investmentRoutes: SceneRoutes = {
  [SceneType.INVESTMENT_OVERVIEW]: {
    load: () => import('./overview/InvestmentOverviewScene').then((m) => m.InvestmentOverviewScene),
  },
  [SceneType.INVESTMENT_MARKET_SELECTION]: {
    load: () =>
      import('./markets/InvestmentMarketSelectionScene').then(
        (m) => m.InvestmentMarketSelectionScene,
      ),
  },
};
