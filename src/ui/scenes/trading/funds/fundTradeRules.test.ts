import type { CurrencyCode } from '~/api/types/CurrencyCode';
import type { TradeInformation } from '~/api/types/custody';
import { TradeInformationPermission } from '~/api/types/custody';
import { money } from '~/mocks/stubs/kit/amounts';
import {
  canTradeAllSecuritiesFromCustody,
  createBuyPayload,
  createSellPayload,
  getCommonCustodies,
  getShareOfValue,
  sumByCurrency,
} from './fundTradeRules';

const entry = (custodyAccountCombinedKey: string, more: Partial<TradeInformation> = {}) =>
  ({
    custodyAccountCombinedKey,
    permissions: [TradeInformationPermission.SELL],
    ...more,
  }) as TradeInformation;

test('funds are traded together through the custody accounts that all of them can use', () => {
  const first = [entry('K1'), entry('K2', { accountName: 'of the first fund' })];
  const map = { a: first, b: [entry('K2'), entry('K3')] };
  expect(getCommonCustodies(map)).toEqual([first[1]]);
  expect(getCommonCustodies({ a: [entry('K1')], b: [entry('K3')] })).toEqual([]);
  expect(getCommonCustodies({})).toEqual([]);

  const { SELL } = TradeInformationPermission;
  expect(canTradeAllSecuritiesFromCustody('K2', map, SELL)).toBe(true);
  const forbidden = { ...map, b: [entry('K2', { permissions: undefined })] };
  expect(canTradeAllSecuritiesFromCustody('K2', forbidden, SELL)).toBe(false);
  expect(canTradeAllSecuritiesFromCustody('K2', {}, SELL)).toBe(false);
});

test.each([
  [50, 999.99, 499.99],
  [33.33, 1000, 333.3],
  // A hundredth would be lost to the way computers keep fractions.
  [100, 1024.09, 1024.09],
  [100, 1.15, 1.15],
  [100, 1024.095, 1024.095],
  [12, 0, 0],
])('%s percent of %s is %s', (percentage, value, share) => {
  expect(getShareOfValue(percentage, value)).toBe(share);
});

const fund = (securityCombinedKey: string, price?: number, currency: CurrencyCode = 'SEK') => ({
  securityCombinedKey,
  securityName: securityCombinedKey,
  ...(price !== undefined && { price: money(price, currency) }),
});

test('a purchase tells what each fund is bought for, and what pays', () => {
  const amounts = { a: 100, b: 250.5 };
  const custodyAccountCombinedKey = 'K1';
  const funds = [fund('a', 10), fund('b', 20)];
  const order = {
    tradeType: 'BUY',
    custodyAccountCombinedKey,
    tradeOrders: [
      { securityCombinedKey: 'a', amount: 100 },
      { securityCombinedKey: 'b', amount: 250.5 },
    ],
    totalAmount: 350.5,
  };
  expect(
    createBuyPayload({ custodyAccountCombinedKey, transferFromBankAccount: false, amounts }, funds),
  ).toEqual({ ...order, transferFromBankAccount: false });
  const source = { transferFromBankAccount: true, accountCombinedKey: 'account' };
  expect(createBuyPayload({ custodyAccountCombinedKey, ...source, amounts }, funds)).toEqual({
    ...order,
    ...source,
  });
});

test('funds of different currencies have a total for each', () => {
  const amounts = [
    { amount: 0.1, currencyCode: 'EUR' },
    { amount: 100, currencyCode: 'SEK' },
    { amount: 0.2, currencyCode: 'EUR' },
  ];
  expect(sumByCurrency(amounts)).toEqual([
    { amount: 0.3, currencyCode: 'EUR' },
    { amount: 100, currencyCode: 'SEK' },
  ]);
});

test('a sale tells how much of each fund is sold', () => {
  const holding = entry('K1', {
    quantity: { decimalValue: 40, integerValue: 40, noOfDecimals: 0 },
    marketValue: money(1000, 'SEK'),
  });
  const sell = (price?: number, currency?: CurrencyCode, amount = 500) =>
    createSellPayload(
      { custodyAccountCombinedKey: 'K1', amounts: { a: amount } },
      [fund('a', price, currency)],
      { a: [holding] },
    ).tradeOrders;
  expect(sell(250)).toEqual([{ securityCombinedKey: 'a', quantity: 2 }]);
  // Half of the holding, whatever a piece costs abroad.
  expect(sell(2.5, 'EUR')).toEqual([{ securityCombinedKey: 'a', quantity: 20 }]);
  // All of it, also at a price that doesn't go into its value.
  expect(sell(24.99, 'SEK', 1000)).toEqual([{ securityCombinedKey: 'a', quantity: 40 }]);
  // Never more than there is, also at a price that has fallen since the holding was valued.
  expect(sell(24, 'SEK', 999)).toEqual([{ securityCombinedKey: 'a', quantity: 40 }]);
  for (const missing of [undefined, 0]) {
    expect(() => sell(missing)).toThrow('No price on security');
  }
});
