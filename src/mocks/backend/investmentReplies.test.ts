/*
 * Tests through the mocked API that the investments of the demo customer hold together: sums match
 * their parts, prices match charts, and money that moves shows up where it should. The requests
 * run against the same demo customer that getAccount reads directly, so an answer can be compared
 * with the account behind it. Tests that move money read the state first and compare with that,
 * not with fixed balances.
 */
import { VyxApiErrorCode } from '~/api/errors/VyxApiErrorCode';
import { type TradeFundsPayload, TradeFundsType, TradeOrderType } from '~/api/types/custody';
import type { AmountWithCurrency } from '~/api/types/money';
import { SecurityOrderType } from '~/api/types/securities';
import { dateUtc } from '~/base/helpers/dates';
import { getAccount } from '~/mocks/customer/accounts';
import { DemoAccount } from '~/mocks/customer/DemoCustomer';
import type { createUnrealizedReturnReport } from '~/mocks/customer/unrealizedReturns';
import {
  MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
  MOCK_AGREEMENTS,
} from '~/mocks/stubs/agreements/mockAgreements';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';

const { api } = createMockedVyxApi();

/**
 * A missing amount counts as 0, so it lowers a sum instead of making it NaN.
 */
const getValue = (money?: AmountWithCurrency) => money?.amount?.decimalValue ?? 0;

const lastDays = (count: number) => ({
  startDateTime: dateUtc().subtract(count, 'day').toISOString(),
  endDateTime: dateUtc().toISOString(),
});

test('holdings, prices and charts of the demo agree', async () => {
  const agreements = [...MOCK_AGREEMENTS];
  const custodies = await api.listCustodyAccounts({ agreements });
  const totals = await api.listInvestmentTotals({ agreementCombinedKeys: agreements });
  const sum = custodies.reduce((value, { marketValue }) => value + getValue(marketValue), 0);
  // Sums of decimals can be off by tiny fractions, so the values only have to agree to within
  // 0.005.
  expect(getValue(totals.summary.marketValues?.[0])).toBeCloseTo(sum, 2);

  for (const { custodyAccountCombinedKey, marketValue } of custodies) {
    const holdings = await api.listSecurities({ custodyAccountCombinedKey });
    const value = holdings.reduce((total, holding) => total + getValue(holding.marketValue), 0);
    expect(getValue(marketValue)).toBeCloseTo(value, 2);

    for (const { securityCombinedKey, price, changeToday } of holdings) {
      const details = await api.getSecurityDetails({ securityCombinedKey });
      expect(details).toMatchObject({ price, changeToday });
      for (const days of [1, 7, 30, 1826]) {
        // Even the shortest period has to give more than three points, and for every period the
        // chart must end at the price shown for the holding.
        const { data } = await api.getSecurityHistory({ securityCombinedKey, ...lastDays(days) });
        expect(data?.length).toBeGreaterThan(3);
        expect(data?.at(-1)?.closePrice).toEqual(price);
      }
    }
  }
});

test('money moves between a bank account and a custody account', async () => {
  const custodyAccountCombinedKey = 'custody-depot';
  // A function, because the balance has to be fetched anew after the deposit.
  const readCash = async () =>
    getValue((await api.getCustodyAccountDetails({ custodyAccountCombinedKey })).balance);
  const cash = await readCash();
  const account = DemoAccount.SAVINGS;
  await api.custodyAccountDeposit({
    custodyAccountCombinedKey,
    amount: 100.1,
    fromAccountCombinedKey: account,
  });
  expect(await readCash()).toBeCloseTo(cash + 100.1, 2);
  const { transactionList } = await api.listTransactions({ accountCombinedKey: account });
  // The deposit must be the first row in the list, as money leaving the bank account. Its balance
  // is compared with what the account holds now, so both have to include the 100.1.
  expect(transactionList?.[0]).toMatchObject({
    transactionAmount: { amount: { decimalValue: -100.1 } },
    balance: getAccount(account).accountBalance.balance,
  });
});

/**
 * For the tests of missing cover further down; the test above has a constant of the same name with
 * another account, which hides this one there.
 */
const custodyAccountCombinedKey = 'custody-savings';
test('a share from abroad costs what it is worth in the money of the account', async () => {
  const key = { custodyAccountCombinedKey: 'custody-depot' };
  // Cash and holdings are added up because a purchase only turns one into the other, so what the
  // total loses is the cost of trading.
  const readTotal = async () => {
    const { balance, marketValue } = await api.getCustodyAccountDetails(key);
    return getValue(balance) + getValue(marketValue);
  };
  const before = await readTotal();
  const operation = await api.createTradeOrder({
    ...key,
    tradeType: TradeOrderType.BUY,
    orderType: SecurityOrderType.INSTANT,
    securityCombinedKey: 'SE-share-1',
    value: 20_000,
  });
  // The order is signed in a bundle and its receipt fetched before the total is read again.
  const { requestId } = await api.createSigningBundle({ operations: [operation] });
  await api.getSigningBundleReceipt({ bundleId: requestId });
  const cost = before - (await readTotal());
  expect(cost).toBeGreaterThan(0);
  // A price left in the foreign currency would shift the total far more than this: at a rate of
  // 0.7, a purchase of 20,000 would be 6,000 off.
  expect(cost).toBeLessThan(100);
});

const order = {
  custodyAccountCombinedKey,
  orderType: SecurityOrderType.INSTANT,
  securityCombinedKey: 'DK-share-5',
};
/**
 * Buys by default, and what is passed in trade replaces the fields above it. The same number
 * serves as amount and quantity, so one helper does for purchases and sales alike.
 */
const funds = (trade: Partial<TradeFundsPayload>, amount: number) =>
  api.tradeFunds({
    tradeType: TradeFundsType.BUY,
    custodyAccountCombinedKey,
    tradeOrders: [{ securityCombinedKey: 'DK-fund-1', amount, quantity: amount }],
    ...trade,
  } as TradeFundsPayload);

// Each case holds a function and not a promise, so that its request is sent inside the test, after
// the state before it has been read.
test.each<[string, () => Promise<unknown>]>([
  [
    'a deposit',
    () =>
      api.custodyAccountDeposit({
        custodyAccountCombinedKey,
        amount: 20_000,
        fromAccountCombinedKey: DemoAccount.GROCERIES,
      }),
  ],
  [
    'a withdrawal',
    () =>
      api.custodyAccountWithdrawal({
        custodyAccountCombinedKey,
        amount: 20_000,
        toAccountCombinedKey: DemoAccount.GROCERIES,
      }),
  ],
  [
    'a purchase',
    () => api.createTradeOrder({ ...order, tradeType: TradeOrderType.BUY, value: 20_000 }),
  ],
  [
    'a sale',
    () => api.createTradeOrder({ ...order, tradeType: TradeOrderType.SELL, quantity: 97 }),
  ],
  ['a purchase of funds', () => funds({}, 20_000)],
  [
    'a purchase of funds from a bank account',
    () => funds({ accountCombinedKey: DemoAccount.GROCERIES }, 20_000),
  ],
  ['a sale of funds', () => funds({ tradeType: TradeFundsType.SELL }, 89)],
])('%s without cover is refused, and nothing moves', async (_, send) => {
  // Both sides are read, since a deposit or a withdrawal refused halfway could have changed only
  // one of them.
  const read = async () => [
    await api.getCustodyAccountDetails({ custodyAccountCombinedKey }),
    getAccount(DemoAccount.GROCERIES).accountBalance,
  ];
  const before = await read();
  // The code is checked as well, so a request that fails for another reason doesn't pass as one
  // without cover.
  await expect(send()).rejects.toMatchObject({
    code: VyxApiErrorCode.NO_COVERAGE_FOR_AMOUNT_KSPT524E,
  });
  expect(await read()).toEqual(before);
});

test('the report of unrealized returns has the value of the custody accounts', async () => {
  const agreements = [MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A];
  const custodies = await api.listCustodyAccounts({ agreements });
  const [report] = (await api.generateNamsReport({})) as ReturnType<
    typeof createUnrealizedReturnReport
  >[];
  // One decimal is asked for here, so the report may differ from the custody accounts by less than
  // 0.05.
  expect(
    report?.reportSummary.eopBasHoldingValueAtMarketPricePlusEopBasInterestAccrual.decimalValue,
  ).toBeCloseTo(
    custodies.reduce((sum, { marketValue }) => sum + getValue(marketValue), 0),
    1,
  );
  // The report is known to exist at this point, because the comparison above fails without a
  // number.
  for (const line of report!.sections.flatMap(({ lines }) => lines)) {
    expect(line.eopLocHoldingValueAtCostPrice.decimalValue).toBeGreaterThan(0);
  }
});
