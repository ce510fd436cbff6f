import {
  getCustodyAccountDetailsStub,
  getListCustodyAccountsResponseStub,
  getTaxDeclarationsResponseStub,
  listFundSavingsAgreementsResponseStub,
} from '~/mocks/stubs/custody/custodyAccounts';
import { getSupportedCountriesResponseStub } from '~/mocks/stubs/investment/getSupportedCountriesResponseStub';
import {
  getMarketHistoryResponseStub,
  listMarketsResponseStub,
} from '~/mocks/stubs/investment/markets';
import type { MockRoute } from '../MockRoute';
import { each, status, unwritten } from '../stubReplies';

export const investmentsRoutes: readonly MockRoute[] = [
  ['POST', 'LIST_CUSTODY_ACCOUNTS', each(() => getListCustodyAccountsResponseStub)],
  ['GET', 'GET_CUSTODY_ACCOUNT_DETAILS', each(() => getCustodyAccountDetailsStub)],
  ['GET', 'GET_TAX_DECLARATIONS', each(() => getTaxDeclarationsResponseStub)],
  ['GET', 'LIST_FUND_SAVINGS_AGREEMENTS', each(() => listFundSavingsAgreementsResponseStub)],
  [
    'POST',
    'CREATE_EXCHANGE_FUNDS_TRADE_ORDER',
    unwritten('createExchangeFundsTradeOrderResponseStub'),
  ],
  ['GET', 'LIST_STANDARD_TAX_INCOME', unwritten('listStandardTaxIncomeResponseStub')],
  ['GET', 'GET_SUPPORTED_COUNTRIES', each(() => getSupportedCountriesResponseStub)],
  ['POST', 'CUSTODY_ACCOUNT_WITHDRAWAL', unwritten('custodyAccountWithdrawalResponseStub')],
  ['POST', 'CUSTODY_ACCOUNT_DEPOSIT', unwritten('custodyAccountDepositResponseStub')],
  ['POST', 'LIST_INVESTMENT_SRD2_MEETINGS', unwritten('listInvestmentSrd2MeetingsResponseStub')],
  ['GET', 'GET_INVESTMENT_INSTANT_PRICES', unwritten('getInvestmentInstantPricesResponseStub')],
  ['POST', 'LIST_INVESTMENT_TOTALS', unwritten('listInvestmentTotalsResponseStub')],
  ['GET', 'LIST_SAXO_RISK_PROFILE_ACCOUNTS', unwritten('listSaxoRiskProfileAccountsResponseStub')],
  ['POST', 'TRADE_FUNDS', status(200)],
  ['GET', 'GET_TRADE_ORDER_COSTS', unwritten('getTradeOrderCostsResponseStub')],
  ['GET', 'LIST_CUSTODY_TRANSACTIONS', unwritten('listCustodyTransactionsResponseStub')],
  ['GET', 'LIST_CUSTODY_TRADE_ORDERS', unwritten('listCustodyTradeOrdersResponseStub')],
  [
    'DELETE',
    'DELETE_INVESTMENT_AGREEMENT_SUBSCRIPTION',
    unwritten('deleteInvestmentAgreementSubscriptionResponseStub'),
  ],
  [
    'POST',
    'CREATE_INVESTMENT_AGREEMENT_SUBSCRIPTION',
    unwritten('createInvestmentAgreementSubscriptionResponseStub'),
  ],
  [
    'POST',
    'GET_INVESTMENT_AGREEMENTS_SUBSCRIPTIONS',
    unwritten('getInvestmentAgreementsSubscriptionsResponseStub'),
  ],
  ['POST', 'GET_SAXO_FSSO_CREDENTIALS', unwritten('getSaxoFssoCredentialsResponseStub')],
  [
    'POST',
    'LIST_SAXO_INVESTMENT_AGREEMENTS',
    unwritten('listSaxoInvestmentAgreementsResponseStub'),
  ],
  [
    'GET',
    'LIST_INVESTMENT_AGREEMENT_RETURNS',
    unwritten('listInvestmentAgreementReturnsResponseStub'),
  ],
  [
    'GET',
    'LIST_INVESTMENT_AGREEMENT_TRANSACTIONS',
    unwritten('listInvestmentAgreementTransactionsResponseStub'),
  ],
  [
    'GET',
    'GET_INVESTMENT_AGREEMENT_SECURITY_VALUE_OVER_TIME',
    unwritten('getInvestmentAgreementSecurityValueOverTimeResponseStub'),
  ],
  [
    'GET',
    'LIST_INVESTMENT_AGREEMENT_SECURITIES',
    unwritten('listInvestmentAgreementSecuritiesResponseStub'),
  ],
  [
    'GET',
    'GET_INVESTMENT_AGREEMENT_VALUE_OVER_TIME',
    unwritten('getInvestmentAgreementValueOverTimeResponseStub'),
  ],
  [
    'GET',
    'GET_INVESTMENT_AGREEMENT_DETAILS',
    unwritten('getInvestmentAgreementDetailsResponseStub'),
  ],
  ['POST', 'LIST_INVESTMENT_AGREEMENTS', unwritten('listInvestmentAgreementsResponseStub')],
  ['GET', 'LIST_INVESTMENT_CALENDAR_EVENTS', unwritten('listInvestmentCalendarEventsResponseStub')],
  ['GET', 'INVESTMENT_NEWS_DETAILS', unwritten('investmentNewsDetailsResponseStub')],
  ['GET', 'LIST_INVESTMENT_NEWS', unwritten('listInvestmentNewsResponseStub')],
  ['GET', 'GET_MARKET_HISTORY', each(() => getMarketHistoryResponseStub)],
  ['GET', 'GET_SECURITY_HISTORY', unwritten('getSecurityHistoryResponseStub')],
  ['DELETE', 'DELETE_SECURITY_ORDER', unwritten('deleteSecurityOrderResponseStub')],
  ['POST', 'GET_TRADE_INFORMATION', unwritten('getTradeInformationResponseStub')],
  ['POST', 'CREATE_TRADE_ORDER', unwritten('createTradeOrderResponseStub')],
  ['GET', 'LIST_MARKETS', each(() => listMarketsResponseStub)],
  ['GET', 'LIST_SECURITY_SEARCH_RESULTS', unwritten('listSecuritySearchResultsResponseStub')],
  ['GET', 'LIST_SECURITY_SEARCH_V2_RESULTS', unwritten('listSecuritySearchV2ResultsResponseStub')],
  [
    'GET',
    'GET_SECURITY_TRANSACTION_DETAILS',
    unwritten('getSecurityTransactionDetailsResponseStub'),
  ],
  ['GET', 'GET_SECURITY_ORDER_DETAILS', unwritten('getSecurityOrderDetailsResponseStub')],
  ['GET', 'GET_SECURITY_DETAILS', unwritten('getSecurityDetailsResponseStub')],
  ['GET', 'LIST_SECURITIES', unwritten('listSecuritiesResponseStub')],
];
