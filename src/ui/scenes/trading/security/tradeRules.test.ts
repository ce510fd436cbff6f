import { type SecurityDetails, SecurityOrderType, SecurityType } from '~/api/types/securities';
import { dateUtc } from '~/base/helpers/dates';
import { securityDetailsStub } from '~/mocks/stubs/investment/securityStubs';
import { SecurityTradeMode } from '../shared/SecurityTradeMode';
import { getExpiryDateTimeConfig } from './expiryDays';
import { OrderVariation, type SecurityTradeFormValues } from './SecurityTradeFormValues';
import { estimateQuantity, estimateValue, getCostsPayload } from './tradeEstimates';
import {
  changeCustodyAccount,
  createSecurityBuyPayload,
  createSecuritySellPayload,
  getInitialSecurityTradeFormValues,
  getOrderVariationOptions,
  getQuantityMinMax,
  getValueMinMax,
} from './tradeRules';

const { BUY, SELL } = SecurityTradeMode;
const { INSTANT, MARKET, LIMIT_ORDER, ORDER } = SecurityOrderType;

const decimal = (decimalValue: number) => ({
  decimalValue,
  integerValue: decimalValue,
  noOfDecimals: 0,
});
const money = (value: number) => ({ amount: decimal(value), currencyCode: 'DKK' });

const createSecurity = (buyPrice: number, changes: Partial<SecurityDetails> = {}) =>
  securityDetailsStub({
    securityType: SecurityType.SHARE,
    supportedOrderTypes: [MARKET, LIMIT_ORDER, ORDER, INSTANT],
    price: money(130),
    instantOrderData: {
      price: { buy: money(buyPrice), sell: money(buyPrice - 1) },
      tradeAmount: { min: decimal(10), max: decimal(120) },
    },
    ...changes,
  });

const options = [MARKET, LIMIT_ORDER, ORDER, INSTANT].map((value) => ({ label: value, value }));

test.each([
  ['selling more than is held', INSTANT, SELL, 12, { minValue: 10, maxValue: 12 }],
  ['buying at once', INSTANT, BUY, 12, { minValue: 10, maxValue: 120 }],
  ['buying at a limit', LIMIT_ORDER, BUY, 12, { minValue: 0, maxValue: undefined }],
  ['selling at a limit', LIMIT_ORDER, SELL, 12, { minValue: 0, maxValue: 12 }],
])('the bounds of a quantity when %s', (_, orderType, tradeMode, availableQuantity, expected) => {
  const securityDetails = createSecurity(120);
  expect(getQuantityMinMax({ orderType, securityDetails, tradeMode, availableQuantity })).toEqual(
    expected,
  );
});

test.each([
  ['DKK', { minValue: 1005, maxValue: 10050 }],
  // The bank exchanges the money at a rate that the app doesn't know.
  ['EUR', { minValue: 0 }],
])('the bounds of a value in %s, at a price in DKK, are %j', (custodyCurrency, expected) => {
  const bounds = getValueMinMax({
    orderType: INSTANT,
    custodyCurrency,
    securityDetails: createSecurity(10.05, {
      instantOrderData: {
        price: { buy: money(10.05), sell: money(10) },
        tradeAmount: { min: decimal(100), max: decimal(1000) },
      },
    }),
    tradeMode: BUY,
  });
  expect(bounds).toEqual(expected);
});

test.each([
  ['at once, if possible', [MARKET, INSTANT], INSTANT],
  ["otherwise in the bank's first way", [LIMIT_ORDER, MARKET], MARKET],
  ['never in a way that the bank has no name for', [LIMIT_ORDER, INSTANT], LIMIT_ORDER, [INSTANT]],
])('an order is carried out %s', (_, supportedOrderTypes, expected, unnamed: string[] = []) => {
  const security = createSecurity(120, { supportedOrderTypes });
  const named = options.filter(({ value }) => !unnamed.includes(value));
  expect(getInitialSecurityTradeFormValues(named, security, BUY)).toMatchObject({
    orderType: expected,
    orderVariation: OrderVariation.QUANTITY,
    limit: 130,
  });
});

test.each([
  [SecurityType.BOND, ['value', 'nominal']],
  [SecurityType.SHARE, ['quantity', 'value']],
])('a %s is ordered by %j', (securityType, expected) => {
  const variations = Object.values(OrderVariation).map((value) => ({ label: value, value }));
  expect(getOrderVariationOptions(variations, { securityType }).map(({ value }) => value)).toEqual(
    expected,
  );
});

const values: SecurityTradeFormValues = {
  custodyAccountCombinedKey: 'custody',
  quantity: 5,
  value: 500,
  nominal: 1000,
  limit: 129,
  enteredFields: [],
};
const common = { securityCombinedKey: 'share', custodyAccountCombinedKey: 'custody' };

test.each<[string, Partial<SecurityTradeFormValues>, object]>([
  ['at once', { orderType: INSTANT, orderVariation: 'quantity' }, { quantity: 5 }],
  ['by its nominal amount', { orderType: ORDER, orderVariation: 'nominal' }, { quantity: 1000 }],
  [
    'by value at a limit',
    { orderType: LIMIT_ORDER, orderVariation: 'value', expiryDate: new Date('2026-12-28') },
    { value: 500, limit: 129, expiryDate: '2026-12-28' },
  ],
  [
    'at the market, without a day',
    { orderType: MARKET, orderVariation: 'quantity' },
    { quantity: 5, limit: 129, expiryDate: '2026-12-30' },
  ],
])('an order %s carries only what belongs to it', (_, chosen, expected) => {
  const send = (create: typeof createSecurityBuyPayload) =>
    create({ ...values, ...chosen }, 'share', '2026-12-30');
  const order = { ...common, orderType: chosen.orderType, ...expected };
  expect(send(createSecurityBuyPayload)).toEqual({ ...order, tradeType: 'BUY' });
  expect(send(createSecuritySellPayload)).toEqual({ ...order, tradeType: 'SELL' });
});

test.each([
  ['the last day with a market', ['2027-01-04', '2027-01-05', '2027-01-06'], '2027-01-03'],
  ['the last day of all, if there is none', undefined, '2027-01-06'],
])('an order without a day stands until %s', (_, closed, expected) => {
  const today = dateUtc('2026-12-23');
  const days =
    closed ??
    Array.from({ length: 14 }, (_day, index) => today.add(index + 1, 'day').toISOString());
  const config = getExpiryDateTimeConfig(
    days.map((day) => new Date(day)),
    today,
  );
  expect(config).toMatchObject({ fallbackExpiryDay: expected, maxDate: '2027-01-06' });
});

test.each([
  ['DKK', ['value', 'limit']],
  ['EUR', ['limit']],
])('what the customer has entered counts in an account in %s: %j', (currencyCode, expected) => {
  const describeAccount = (currency: string) => ({
    custodyAccountCombinedKey: `custody-${currency}`,
    availableBalance: { amount: decimal(100), currencyCode: currency },
  });
  const order: SecurityTradeFormValues = { ...values, enteredFields: ['value', 'limit'] };
  expect(
    changeCustodyAccount(order, describeAccount(currencyCode), describeAccount('DKK')),
  ).toEqual({ custodyAccountCombinedKey: `custody-${currencyCode}`, enteredFields: expected });
});

const toEuros = (amount: number) => amount / 7.5;

test.each<[string, Partial<SecurityTradeFormValues>, SecurityTradeMode, number | undefined]>([
  ['70.07 at 10.01', { orderType: LIMIT_ORDER, value: 70.07, limit: 10.01 }, BUY, 7],
  ['1000 at 30', { orderType: MARKET, value: 1000, limit: 30 }, BUY, 33],
  ['at once', { orderType: INSTANT, value: 1200 }, BUY, 10],
  ['sold at once', { orderType: INSTANT, value: 1190 }, SELL, 10],
  ['without a price', { orderType: ORDER, value: 1000 }, BUY, undefined],
])('a value buys whole items: %s', (_, order, tradeMode, expected) => {
  const security = { securityDetails: createSecurity(120), tradeMode, custodyCurrency: 'DKK' };
  expect(estimateQuantity({ ...values, ...order }, security, (x) => x)).toBe(expected);
});

test.each<[SecurityOrderType, number | undefined]>([
  [LIMIT_ORDER, 1],
  [INSTANT, undefined],
])('what a value in another currency buys by a %s order: %s', (orderType, expected) => {
  const security = { securityDetails: createSecurity(120), tradeMode: BUY, custodyCurrency: 'NOK' };
  const order = { ...values, orderType, value: 1000 };
  expect(estimateQuantity(order, security, toEuros)).toBe(expected);
});

test.each<[Partial<SecurityTradeFormValues>, number | undefined]>([
  [{ orderType: LIMIT_ORDER, quantity: 3, limit: 7.5 }, 3],
  [{ orderType: ORDER, quantity: 15 }, 260],
  [{ orderType: MARKET, quantity: 3, limit: 0 }, undefined],
  [{ orderType: ORDER, quantity: 0 }, undefined],
])('the order %j is worth %s in the currency of the account', (order, expected) => {
  const security = { securityDetails: createSecurity(120), tradeMode: BUY };
  expect(estimateValue({ ...values, ...order }, security, toEuros)).toBe(expected);
});

test.each([
  [OrderVariation.QUANTITY, 130, { limitPrice: 130, quantity: 15 }],
  [OrderVariation.VALUE, 130, { limitPrice: 130, amount: 1000 }],
  // The bank can still tell the fee of a value.
  [OrderVariation.VALUE, undefined, { limitPrice: 0, amount: 1000 }],
  [OrderVariation.QUANTITY, undefined, undefined],
])('the costs of an order by %s at a last price of %s', (orderVariation, price, expected) => {
  const securityDetails = createSecurity(120, {
    price: price === undefined ? undefined : money(price),
  });
  const order = { ...values, orderType: ORDER, orderVariation, quantity: 15, value: 1000 };
  expect(getCostsPayload(order, { securityDetails, tradeMode: BUY })).toEqual(expected);
});
