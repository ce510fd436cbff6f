import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const financialOverviewRoutes: SceneRoutes = {
  [SceneType.FINANCIAL_OVERVIEW]: {
    load: () => import('./overview/FinancialOverviewScene').then((m) => m.FinancialOverviewScene),
  },
  [SceneType.FINANCIAL_OVERVIEW_SETTINGS]: {
    load: () =>
      import('./account-order/FinancialOverviewSettingsScene').then(
        (m) => m.FinancialOverviewSettingsScene,
      ),
  },
  [SceneType.ACCOUNT_ORDER_OVERVIEW]: {
    load: () =>
      import('./account-order/AccountOrderOverviewScene').then((m) => m.AccountOrderOverviewScene),
  },
};
