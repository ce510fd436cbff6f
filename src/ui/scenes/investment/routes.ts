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
  [SceneType.MARKET_DETAILS]: {
    load: () => import('./market-details/MarketDetailsScene').then((m) => m.MarketDetailsScene),
  },
  [SceneType.SECURITY_DETAILS]: {
    load: () =>
      import('./security-details/SecurityDetailsScene').then((m) => m.SecurityDetailsScene),
  },
  [SceneType.FUND_DETAILS]: {
    load: () => import('./fund-details/FundDetailsScene').then((m) => m.FundDetailsScene),
  },
};
