import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const financialOverviewRoutes: SceneRoutes = {
  [SceneType.FINANCIAL_OVERVIEW]: {
    shownAs: 'page',
    load: () => import('./overview/FinancialOverviewScene').then((m) => m.FinancialOverviewScene),
  },
  [SceneType.FINANCIAL_OVERVIEW_SETTINGS]: {
    shownAs: 'overlay',
    load: () =>
      import('./account-order/FinancialOverviewSettingsScene').then(
        (m) => m.FinancialOverviewSettingsScene,
      ),
  },
  [SceneType.ACCOUNT_ORDER_OVERVIEW]: {
    shownAs: 'overlay',
    load: () =>
      import('./account-order/AccountOrderOverviewScene').then((m) => m.AccountOrderOverviewScene),
  },
};
