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
  [SceneType.INVESTMENT_SUMMARY]: {
    load: () => import('./summary/InvestmentSummaryScene').then((m) => m.InvestmentSummaryScene),
  },
  [SceneType.INVESTMENT_INSTANT_PRICE_LIST_GROUP]: {
    load: () =>
      import('./instant-prices/InstantPricesListGroupScene').then(
        (m) => m.InstantPricesListGroupScene,
      ),
  },
  [SceneType.INVESTMENT_INSTANT_PRICE_LIST]: {
    load: () =>
      import('./instant-prices/InvestmentInstantPricesListScene').then(
        (m) => m.InvestmentInstantPricesListScene,
      ),
  },
  [SceneType.INVESTMENT_MORE_NEWS]: {
    load: () => import('./news/MoreNews').then((m) => m.MoreNews),
  },
  [SceneType.INVESTMENT_NEWS_DETAILS]: {
    load: () => import('./news/NewsDetailsScene').then((m) => m.NewsDetailsScene),
  },
  [SceneType.INVESTMENT_CALENDAR_MORE_EVENTS]: {
    load: () =>
      import('./calendar/InvestmentCalendarMoreEventsScene').then(
        (m) => m.InvestmentCalendarMoreEventsScene,
      ),
  },
  [SceneType.INVESTMENT_GENERAL_MEETINGS]: {
    load: () =>
      import('./general-meetings/InvestmentGeneralMeetingsScene').then(
        (m) => m.InvestmentGeneralMeetingsScene,
      ),
  },
  [SceneType.INVESTMENT_AGREEMENT]: {
    load: () =>
      import('./agreement/InvestmentAgreementScene').then((m) => m.InvestmentAgreementScene),
  },
  [SceneType.INVESTMENT_AGREEMENT_SECURITY_DETAILS]: {
    load: () =>
      import('./agreement/InvestmentAgreementSecurityDetailsScene').then(
        (m) => m.InvestmentAgreementSecurityDetailsScene,
      ),
  },
  [SceneType.SAXO_ACCOUNT_LIST]: {
    load: () => import('./saxo/SaxoAccountListScene').then((m) => m.SaxoAccountListScene),
  },
  [SceneType.SAXO_INVESTMENT_WEB_VIEW]: {
    load: () =>
      import('./saxo/SaxoInvestmentWebViewScene').then((m) => m.SaxoInvestmentWebViewScene),
  },
  [SceneType.DEPOSIT_WITHDRAWAL]: {
    load: () =>
      import('./deposit-withdrawal/DepositWithdrawalScene').then((m) => m.DepositWithdrawalScene),
  },
  [SceneType.CUSTODY_TRANSACTIONS_FILTER]: {
    load: () =>
      import('./custody-filters/CustodyTransactionsFilterScene').then(
        (m) => m.CustodyTransactionsFilterScene,
      ),
  },
  [SceneType.CUSTODY_TRANSACTIONS_DATE_RANGE]: {
    load: () =>
      import('./custody-filters/CustodyTransactionsDateRangeScene').then(
        (m) => m.CustodyTransactionsDateRangeScene,
      ),
  },
  [SceneType.EXPIRED_CUSTODY_ORDERS]: {
    load: () =>
      import('./custody-filters/ExpiredCustodyOrdersScene').then(
        (m) => m.ExpiredCustodyOrdersScene,
      ),
  },
};
