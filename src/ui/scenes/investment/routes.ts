import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const investmentRoutes: SceneRoutes = {
  [SceneType.INVESTMENT_OVERVIEW]: {
    shownAs: 'page',
    load: () => import('./overview/InvestmentOverviewScene').then((m) => m.InvestmentOverviewScene),
  },
  [SceneType.INVESTMENT_MARKET_SELECTION]: {
    shownAs: 'sheet',
    load: () =>
      import('./markets/InvestmentMarketSelectionScene').then(
        (m) => m.InvestmentMarketSelectionScene,
      ),
  },
  [SceneType.MARKET_DETAILS]: {
    shownAs: 'page',
    load: () => import('./market-details/MarketDetailsScene').then((m) => m.MarketDetailsScene),
  },
  [SceneType.SECURITY_DETAILS]: {
    shownAs: 'page',
    load: () =>
      import('./security-details/SecurityDetailsScene').then((m) => m.SecurityDetailsScene),
  },
  [SceneType.FUND_DETAILS]: {
    shownAs: 'sheet',
    load: () => import('./fund-details/FundDetailsScene').then((m) => m.FundDetailsScene),
  },
  [SceneType.INVESTMENT_SUMMARY]: {
    shownAs: 'sheet',
    load: () => import('./summary/InvestmentSummaryScene').then((m) => m.InvestmentSummaryScene),
  },
  [SceneType.INVESTMENT_INSTANT_PRICE_LIST_GROUP]: {
    shownAs: 'page',
    load: () =>
      import('./instant-prices/InstantPricesListGroupScene').then(
        (m) => m.InstantPricesListGroupScene,
      ),
  },
  [SceneType.INVESTMENT_INSTANT_PRICE_LIST]: {
    shownAs: 'page',
    load: () =>
      import('./instant-prices/InvestmentInstantPricesListScene').then(
        (m) => m.InvestmentInstantPricesListScene,
      ),
  },
  [SceneType.INVESTMENT_MORE_NEWS]: {
    shownAs: 'page',
    load: () => import('./news/MoreNews').then((m) => m.MoreNews),
  },
  [SceneType.INVESTMENT_NEWS_DETAILS]: {
    shownAs: 'sheet',
    load: () => import('./news/NewsDetailsScene').then((m) => m.NewsDetailsScene),
  },
  [SceneType.INVESTMENT_CALENDAR_MORE_EVENTS]: {
    shownAs: 'page',
    load: () =>
      import('./calendar/InvestmentCalendarMoreEventsScene').then(
        (m) => m.InvestmentCalendarMoreEventsScene,
      ),
  },
  [SceneType.INVESTMENT_GENERAL_MEETINGS]: {
    shownAs: 'page',
    load: () =>
      import('./general-meetings/InvestmentGeneralMeetingsScene').then(
        (m) => m.InvestmentGeneralMeetingsScene,
      ),
  },
  [SceneType.INVESTMENT_AGREEMENT]: {
    shownAs: 'page',
    load: () =>
      import('./agreement/InvestmentAgreementScene').then((m) => m.InvestmentAgreementScene),
  },
  [SceneType.INVESTMENT_AGREEMENT_SECURITY_DETAILS]: {
    shownAs: 'page',
    load: () =>
      import('./agreement/InvestmentAgreementSecurityDetailsScene').then(
        (m) => m.InvestmentAgreementSecurityDetailsScene,
      ),
  },
  [SceneType.SAXO_ACCOUNT_LIST]: {
    shownAs: 'page',
    load: () => import('./saxo/SaxoAccountListScene').then((m) => m.SaxoAccountListScene),
  },
  [SceneType.SAXO_INVESTMENT_WEB_VIEW]: {
    shownAs: 'sheet',
    load: () =>
      import('./saxo/SaxoInvestmentWebViewScene').then((m) => m.SaxoInvestmentWebViewScene),
  },
  [SceneType.DEPOSIT_WITHDRAWAL]: {
    shownAs: 'overlay',
    load: () =>
      import('./deposit-withdrawal/DepositWithdrawalScene').then((m) => m.DepositWithdrawalScene),
  },
  [SceneType.CUSTODY_TRANSACTIONS_FILTER]: {
    shownAs: 'sheet',
    load: () =>
      import('./custody-filters/CustodyTransactionsFilterScene').then(
        (m) => m.CustodyTransactionsFilterScene,
      ),
  },
  [SceneType.CUSTODY_TRANSACTIONS_DATE_RANGE]: {
    shownAs: 'sheet',
    load: () =>
      import('./custody-filters/CustodyTransactionsDateRangeScene').then(
        (m) => m.CustodyTransactionsDateRangeScene,
      ),
  },
  [SceneType.EXPIRED_CUSTODY_ORDERS]: {
    shownAs: 'sheet',
    load: () =>
      import('./custody-filters/ExpiredCustodyOrdersScene').then(
        (m) => m.ExpiredCustodyOrdersScene,
      ),
  },
};
