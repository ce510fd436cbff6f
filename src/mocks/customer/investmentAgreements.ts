/*
 * Builds the replies about one pension agreement in which the bank invests for the customer. A
 * fixed list of purchases is the common source: each request resolves it to securities of the
 * current home market, prices them and adds up quantity times price. Nothing is stored between
 * calls, and purchase dates count back from today, so prices, trade dates and returns move along
 * with the calendar.
 */
import {
  type InvestmentAgreement,
  type InvestmentAgreementReturn,
  type InvestmentAgreementSecurity,
  type InvestmentAgreementTransaction,
  InvestmentAgreementTransactionType,
  type MarketValuePoint,
} from '~/api/types/investmentAgreements';
import type { HistoryPeriod } from '~/api/types/securities';
import { dateUtc } from '~/base/helpers/dates';
import { MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A } from '~/mocks/stubs/agreements/mockAgreements';
import { amount, money } from '~/mocks/stubs/kit/amounts';
import { CLEARING_NUMBER } from '~/mocks/stubs/kit/sampleValues';
import { getDemoCountry } from './demoCountry';
import { getDemoCustomer } from './getDemoCustomer';
import { getPriceAt, listPriceMoments } from './prices';
import {
  type DemoSecurity,
  describeChange,
  getHomeMarket,
  getLatestPrices,
  getSecurity,
  toPercentage,
} from './securities';

// The bank invests for the customer: what it bought, and when.

const AGREEMENT_ID = 'agreement-pension';
const CASH = 12_640.2;
const FEE = 1_284.5;

const names = {
  DK: 'Pensionspleje',
  FO: 'Pensjónsrøkt',
  NO: 'Pensjonsforvaltning',
  SE: 'Pensionsförvaltning',
} as const;

/**
 * The oldest must stay first, since the transactions get their order by reversing this list.
 * getSecurity has to know each kind for whichever home market is in use.
 */
const purchases = [
  { kind: 'fund-1', quantity: 640, monthsAgo: 30 },
  { kind: 'fund-2', quantity: 1150, monthsAgo: 30 },
  { kind: 'bond-1', quantity: 900, monthsAgo: 19 },
  { kind: 'share-1', quantity: 75, monthsAgo: 8 },
  { kind: 'share-4', quantity: 58, monthsAgo: 2 },
] as const;

type Purchase = {
  readonly security: DemoSecurity;
  readonly quantity: number;
  readonly monthsAgo: number;
};

/**
 * Resolved at each call and not once at import, so that a change of the demo's country gives other
 * securities: with home market SE, fund-1 is looked up as SE-fund-1.
 */
const listPurchases = (): Purchase[] =>
  purchases.map(({ kind, ...purchase }) => ({
    ...purchase,
    security: getSecurity(`${getHomeMarket()}-${kind}`),
  }));

const round = (value: number) => Math.round(value * 100) / 100;
const inCurrency = (value: number) => money(round(value), getDemoCustomer().currency);

/**
 * Rounds each position to two decimals before adding, just as describeHolding shows it, so the
 * total equals the sum of the rows. The outer round removes the binary noise that adding decimals
 * can leave, as in 0.1 + 0.2. An empty list gives 0.
 */
const getValue = (getPrice: (security: DemoSecurity) => number, list = listPurchases()) =>
  round(
    list.reduce((sum, { security, quantity }) => sum + round(quantity * getPrice(security)), 0),
  );

const getLatestPrice = (security: DemoSecurity) => getLatestPrices(security).price;
const getPriceBefore = (security: DemoSecurity) => getLatestPrices(security).before;

/**
 * Takes the price at the start of the UTC day that listAgreementTransactions gives as the trade
 * date. The two expressions must stay equal, or a purchase would show the price of another day.
 */
const getPurchasePrice = ({ security, monthsAgo }: Purchase) =>
  getPriceAt(security, dateUtc().subtract(monthsAgo, 'month').startOf('day'));

/**
 * Cash stands beside the market value and is not part of it. The unrealized fee is a quarter of
 * the realized one: 1284.5 / 4 = 321.125, which inCurrency rounds to 321.13.
 */
const describeAgreement = (): InvestmentAgreement => ({
  id: AGREEMENT_ID,
  agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
  account: {
    name: names[getDemoCountry()],
    number: '7024183326',
    clearing: CLEARING_NUMBER,
    balance: {
      balance: amount(CASH),
      balanceDisposable: amount(CASH),
      currencyCode: getDemoCustomer().currency,
    },
  },
  marketValue: inCurrency(getValue(getLatestPrice)),
  fee: { realized: inCurrency(FEE), unrealized: inCurrency(FEE / 4) },
});

export const listInvestmentAgreements = (agreements: readonly string[]): InvestmentAgreement[] =>
  agreements.includes(MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A) ? [describeAgreement()] : [];

export const getInvestmentAgreement = (id: string) => {
  if (id !== AGREEMENT_ID) {
    // A plain object and no Error, so whoever catches it must look at statusCode and gets no
    // message or stack.
    throw { statusCode: 404 };
  }
  const changeToday = describeChange(
    getValue(getPriceBefore),
    getValue(getLatestPrice),
    getDemoCustomer().currency,
  );
  return {
    ...describeAgreement(),
    changeToday,
    delta: { percentage: changeToday.percentage },
  };
};

const describeHolding = ({ security, quantity }: Purchase): InvestmentAgreementSecurity => {
  const { price, before } = getLatestPrices(security);
  return {
    id: security.securityCombinedKey,
    name: security.securityName,
    isin: security.isin,
    quantity: amount(quantity, 0),
    price: money(price, security.currency),
    changeToday: describeChange(before, price, security.currency),
    marketValue: inCurrency(quantity * price),
  };
};

/** The last row sums the others up. */
export const listAgreementSecurities = (): InvestmentAgreementSecurity[] => {
  const [value, before] = [getValue(getLatestPrice), getValue(getPriceBefore)];
  // The total has no quantity of its own, so that is 0 and its price is the whole value.
  return [
    ...listPurchases().map(describeHolding),
    {
      id: 'TOTAL',
      name: 'Total',
      isin: 'TOTAL',
      quantity: amount(0, 0),
      price: inCurrency(value),
      changeToday: describeChange(before, value, getDemoCustomer().currency),
      marketValue: inCurrency(value),
    },
  ];
};

export const listAgreementTransactions = (): InvestmentAgreementTransaction[] =>
  listPurchases()
    .map((purchase): InvestmentAgreementTransaction => {
      const { security, quantity, monthsAgo } = purchase;
      const price = getPurchasePrice(purchase);
      const day = dateUtc().subtract(monthsAgo, 'month').startOf('day');
      return {
        id: `${security.securityCombinedKey}-${monthsAgo}`,
        name: security.securityName,
        tradeDate: day.toISOString(),
        settlementDate: day.add(2, 'day').toISOString(),
        quantity: amount(quantity, 0),
        price: money(price, security.currency),
        total: inCurrency(quantity * price),
        transactionType: InvestmentAgreementTransactionType.BUY,
      };
    })
    .reverse();

/** Since the year began, or since the purchase if that was later. */
export const listAgreementReturns = (): InvestmentAgreementReturn[] => [
  { name: 'Total', fee: { realized: inCurrency(FEE), unrealized: inCurrency(FEE / 4) } },
  ...listPurchases().map((purchase) => {
    const { security, quantity, monthsAgo } = purchase;
    // Compares calendar years, not a span of twelve months: a purchase of 8 months ago belongs to
    // this year in October, but to last year in March.
    const isOfThisYear = dateUtc().subtract(monthsAgo, 'month').isSame(dateUtc(), 'year');
    const start = isOfThisYear
      ? getPurchasePrice(purchase)
      : getPriceAt(security, dateUtc().startOf('year'));
    const price = getLatestPrice(security);
    // Two percent of the starting value, only for what was already held when the year began. For
    // 75 shares that went from 100 to 110, the dividend is 150, the profit 750 and the amount 900;
    // the percentage compares 7500 with 8400.
    const dividend = isOfThisYear ? 0 : quantity * start * 0.02;
    const profit = quantity * (price - start);
    return {
      name: security.securityName,
      amount: inCurrency(profit + dividend),
      dividend: inCurrency(dividend),
      profit: { realized: inCurrency(0), unrealized: inCurrency(profit) },
      percentage: toPercentage(quantity * start, quantity * price + dividend),
    };
  }),
];

/**
 * Values the list with the same quantities at each moment, so only prices move the curve.
 */
const createHistory = (
  { startDateTime, endDateTime }: HistoryPeriod,
  list: readonly Purchase[],
): MarketValuePoint[] =>
  listPriceMoments(dateUtc(startDateTime), dateUtc(endDateTime)).map((moment) => ({
    timeStamp: moment.toISOString(),
    marketValue: inCurrency(getValue((security) => getPriceAt(security, moment), [...list])),
  }));

export const getAgreementHistory = (period: HistoryPeriod) =>
  createHistory(period, listPurchases());

/**
 * An id that matches no purchase leaves an empty list, which gives points of value 0 and no error.
 */
export const getAgreementSecurityHistory = (securityId: string, period: HistoryPeriod) =>
  createHistory(
    period,
    listPurchases().filter(({ security }) => security.securityCombinedKey === securityId),
  );
