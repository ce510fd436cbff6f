import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';
import { tradeFormOptions } from './panels/tradeFormOptions';

export const tradingRoutes: SceneRoutes = {
  [SceneType.CUSTODY]: {
    shownAs: 'page',
    load: () => import('./custody/CustodyScene').then((m) => m.CustodyScene),
  },
  [SceneType.SECURITY_TRADE]: {
    shownAs: 'overlay',
    load: () => import('./security/SecurityTradeScene').then((m) => m.SecurityTradeScene),
    options: tradeFormOptions,
  },
  [SceneType.FUND_LIST_BUY]: {
    shownAs: 'page',
    load: () => import('./fund-list/FundListBuyScene').then((m) => m.FundListBuyScene),
  },
  [SceneType.FUND_TRADE]: {
    shownAs: 'overlay',
    load: () => import('./funds/FundTradeScene').then((m) => m.FundTradeScene),
    options: tradeFormOptions,
  },
  [SceneType.SECURITY_ORDER_DETAILS]: {
    shownAs: 'overlay',
    load: () =>
      import('./order-details/SecurityOrderDetailsScene').then((m) => m.SecurityOrderDetailsScene),
  },
  [SceneType.SECURITY_ORDER_EDIT]: {
    shownAs: 'overlay',
    load: () => import('./order-edit/SecurityOrderEditScene').then((m) => m.SecurityOrderEditScene),
  },
  [SceneType.SECURITY_TRANSACTION_DETAILS]: {
    shownAs: 'overlay',
    load: () =>
      import('./transaction-details/SecurityTransactionDetailsScene').then(
        (m) => m.SecurityTransactionDetailsScene,
      ),
  },
};
