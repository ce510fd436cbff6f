import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';
import { tradeFormOptions } from './panels/tradeFormOptions';

export const tradingRoutes: SceneRoutes = {
  [SceneType.CUSTODY]: { load: () => import('./custody/CustodyScene').then((m) => m.CustodyScene) },
  [SceneType.SECURITY_TRADE]: {
    load: () => import('./security/SecurityTradeScene').then((m) => m.SecurityTradeScene),
    options: tradeFormOptions,
  },
  [SceneType.FUND_LIST_BUY]: {
    load: () => import('./fund-list/FundListBuyScene').then((m) => m.FundListBuyScene),
  },
  [SceneType.FUND_TRADE]: {
    load: () => import('./funds/FundTradeScene').then((m) => m.FundTradeScene),
    options: tradeFormOptions,
  },
  [SceneType.SECURITY_ORDER_DETAILS]: {
    load: () =>
      import('./order-details/SecurityOrderDetailsScene').then((m) => m.SecurityOrderDetailsScene),
  },
  [SceneType.SECURITY_ORDER_EDIT]: {
    load: () => import('./order-edit/SecurityOrderEditScene').then((m) => m.SecurityOrderEditScene),
  },
  [SceneType.SECURITY_TRANSACTION_DETAILS]: {
    load: () =>
      import('./transaction-details/SecurityTransactionDetailsScene').then(
        (m) => m.SecurityTransactionDetailsScene,
      ),
  },
};
