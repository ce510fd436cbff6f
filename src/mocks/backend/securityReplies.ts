import {
  AdditionalTextCode,
  AmortisationCode,
  DocumentType,
  type GroupedSecuritySearchResponse,
  type HistoryPeriod,
  type InstantPriceGroup,
  type SecurityDetails,
  SecurityOrderType,
  SecurityRiskCode,
  type SecuritySearchPayload,
  type SecuritySearchResult,
  SecurityType,
} from '~/api/types/securities';
import { dateUtc } from '~/base/helpers/dates';
import { listDividends } from '~/mocks/customer/dividends';
import { findMarket, listMarkets, listSecuritiesOfMarket } from '~/mocks/customer/markets';
import {
  type DemoSecurity,
  describeChange,
  findSecurity,
  getHomeMarket,
  getInstantPrices,
  getLatestPrices,
  getPriceHistory,
  listSecurities,
} from '~/mocks/customer/securities';
import { amount, money } from '~/mocks/stubs/kit/amounts';
import { getDemoFileAddress } from '~/platform/demoFiles/getDemoFileAddress';
import type { MockRequest } from './MockRequest';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';
import type { EndpointKey } from './tarnTestEndpoints';

const notFound = { statusCode: 404, title: 'Værdipapiret findes ikke.' };

const toSearchResult = (security: DemoSecurity): SecuritySearchResult => {
  const { price, before } = getLatestPrices(security);
  const { securityCombinedKey, securityName, isin, securityType, currency } = security;
  const changeToday = describeChange(before, price, currency);
  return {
    ...{ securityCombinedKey, securityName, isin, securityType, changeToday },
    isFavourite: false,
    isTradable: true,
    price: money(price, currency),
    delta: { percentage: changeToday.percentage },
    volume: amount(security.volume, 0),
  };
};

const matches = ({ securityName, isin }: DemoSecurity, search = '') =>
  [securityName, isin].some((text) => text.toLowerCase().includes(search.trim().toLowerCase()));

export const searchSecurities: MakeReply = () =>
  replyFromRequest(
    ({
      search,
      securityType,
      isTradable,
      marketCombinedKey,
    }: SecuritySearchPayload & { readonly marketCombinedKey?: string } = {}) =>
      (marketCombinedKey ? listSecuritiesOfMarket(marketCombinedKey) : listSecurities())
        .filter((security) => !securityType || security.securityType === securityType)
        // Orders for several funds are in one currency.
        .filter(({ country }) => !isTradable || country === getHomeMarket())
        .filter((security) => matches(security, search))
        .map(toSearchResult),
  );

export const searchSecuritiesByGroup: MakeReply = () =>
  replyFromRequest(
    ({
      search,
      securityType,
      CountryCodes = [],
    }: SecuritySearchPayload): GroupedSecuritySearchResponse => {
      const countries = [CountryCodes].flat().filter(Boolean);
      const found = listSecurities()
        .filter((security) => !securityType || security.securityType === securityType)
        .filter(({ country }) => countries.length === 0 || countries.includes(country))
        .filter((security) => matches(security, search));
      const groups = Object.values(SecurityType).map((type) => {
        const results = found.filter((security) => security.securityType === type);
        return [
          type.toLowerCase(),
          results.length > 0 ? { results: results.map(toSearchResult) } : null,
        ];
      });
      return { results: Object.fromEntries(groups) };
    },
  );

export const listSupportedCountries: MakeReply = () => replyFromRequest(() => ['DK', 'SE', 'NO']);

export const listDemoMarkets: MakeReply = () => replyFromRequest(listMarkets);

const readSecurity = (request: MockRequest, key: EndpointKey) => {
  const security = findSecurity(readFromUrl(request, key, '[SECURITY_COMBINED_KEY]'));
  if (!security) {
    throw notFound;
  }
  return security;
};

const roundPrice = (price: number) => Math.round(price * 100) / 100;

const createOrderDepth = ({ volume, currency }: DemoSecurity, price: number) => {
  const describeLevel = (levelPrice: number, quantity: number) => ({
    price: money(roundPrice(levelPrice), currency),
    quantity: amount(Math.max(1, Math.round(quantity)), 0),
  });
  return [1, 2, 3, 4, 5].map((level) => ({
    bid: describeLevel(price * (1 - level * 0.0008), (volume * (7 - level)) / 4000),
    ask: describeLevel(price * (1 + level * 0.0009), (volume * (3 + level)) / 4500),
  }));
};

const describeKind = ({ securityType, country }: DemoSecurity): Partial<SecurityDetails> => {
  switch (securityType) {
    case SecurityType.BOND:
      return {
        nominalAmount: amount(0.01),
        amortisationCode: AmortisationCode.ANNUITY_LOAN,
        nominal: amount(100),
        duration: amount(5.2),
        couponDate: dateUtc().endOf('month').format('YYYY-MM-DD'),
        maturityDate: '2031-10-01',
        paymentFrequency: 4,
      };
    case SecurityType.FUND:
      return {
        priceList: 'Index Fund',
        annualManagementCost: amount(0.85),
        entryExitCosts: amount(0.2),
        links: [
          { type: DocumentType.CI_DOCUMENT, url: getDemoFileAddress('document.pdf') },
          { type: DocumentType.FACT_SHEET, url: getDemoFileAddress('document.pdf') },
        ],
      };
    default:
      return country === 'DK'
        ? { additionalTextCode: AdditionalTextCode.APPROVED_WITH_REGULATION }
        : {};
  }
};

const countryNames = { DK: 'Danmark', SE: 'Sverige', NO: 'Norge', FI: 'Finland' } as const;

export const getSecurityDetails: MakeReply = () =>
  replyFromRequest((_, request): SecurityDetails => {
    const security = readSecurity(request, 'GET_SECURITY_DETAILS');
    const { price, before } = getLatestPrices(security);
    const { securityCombinedKey, securityName, securityType, isin, currency, branch } = security;
    const instantPrices = getInstantPrices(security);
    return {
      ...{ securityCombinedKey, securityName, securityType, isin, currency, branch },
      nominalAmount: amount(1),
      commissionNumber: amount(0.75),
      ...describeKind(security),
      price: money(price, currency),
      changeToday: describeChange(before, price, currency),
      prices: securityType === SecurityType.FUND ? [] : createOrderDepth(security, price),
      dividends: listDividends(security).map(({ day, value }) => ({
        amount: amount(value),
        date: day.format('YYYY-MM-DD'),
      })),
      exchangeCountry: countryNames[security.country],
      isTradable: true,
      isLiquid: securityType === SecurityType.SHARE,
      isMiFIDInstrument: true,
      riskCode: SecurityRiskCode.GREEN,
      instantOrderData: {
        price: {
          buy: money(instantPrices.buy, currency),
          sell: money(instantPrices.sell, currency),
        },
        tradeAmount: { min: amount(1, 0), max: amount(500, 0) },
      },
      supportedOrderTypes: [
        SecurityOrderType.INSTANT,
        SecurityOrderType.LIMIT_ORDER,
        SecurityOrderType.MARKET,
        SecurityOrderType.ORDER,
      ],
    };
  });

export const getSecurityHistory: MakeReply = () =>
  replyFromRequest((period: HistoryPeriod, request) => {
    const security = readSecurity(request, 'GET_SECURITY_HISTORY');
    const { securityCombinedKey, currency } = security;
    return { securityCombinedKey, ...getPriceHistory(security, currency, period) };
  });

export const getMarketHistory: MakeReply = () =>
  replyFromRequest((period: HistoryPeriod, request) => {
    const marketCombinedKey = readFromUrl(request, 'GET_MARKET_HISTORY', '[MARKET_COMBINED_KEY]');
    const market = findMarket(marketCombinedKey);
    if (!market) {
      throw notFound;
    }
    return { marketCombinedKey, ...getPriceHistory(market.facts, market.currency, period) };
  });

const groupNames = {
  SHARE: 'Aktier',
  BOND: 'Obligationer',
  FUND: 'Fonde',
  OTHER: 'Andre',
} as const;

/** The bank's own prices for the securities of the customer's country. */
export const listInstantPrices: MakeReply = () =>
  replyFromRequest((): InstantPriceGroup[] =>
    Object.values(SecurityType)
      .map((type, index) => ({
        groupId: index + 1,
        groupName: groupNames[type],
        securities: listSecurities()
          .filter(
            ({ country, securityType }) => country === getHomeMarket() && securityType === type,
          )
          .map((security) => {
            const { price } = getLatestPrices(security);
            return {
              id: security.securityCombinedKey,
              name: security.securityName,
              isin: security.isin,
              buyPrice: money(roundPrice(price * 1.002), security.currency),
              sellPrice: money(roundPrice(price * 0.998), security.currency),
            };
          }),
      }))
      .filter(({ securities }) => securities.length > 0),
  );
