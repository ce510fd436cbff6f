import { isTarnLoanAccount } from '~/api/guards/accountGuards';
import { TradeOrderType } from '~/api/types/custody';
import { SecurityOrderType } from '~/api/types/securities';
import { getAccounts } from './accounts';
import { book, getBookings } from './bookings';
import { DemoAccount } from './DemoCustomer';
import { type DemoCountry, showCountry } from './demoCountry';
import { listDividendPayments } from './dividends';
import { getFutureMovements } from './futurePayments';
import { getDemoCustomer } from './getDemoCustomer';
import { resetDemo } from './keep';
import { addAmounts } from './movements';
import { placeTradeOrder } from './tradeOrders';

const openDemo = (country: DemoCountry, today: string) => {
  jest.useFakeTimers({ now: new Date(`${today}T12:00:00Z`) });
  showCountry(country);
  resetDemo();
};

afterAll(() => {
  jest.useRealTimers();
  showCountry('DK');
});

test.each<[DemoCountry, string]>([
  ['DK', '2026-01-01'],
  ['NO', '2026-01-30'],
  ['SE', '2026-02-28'],
  ['FO', '2026-12-31'],
])('in %s all accounts add up on %s', (country, today) => {
  openDemo(country, today);
  for (const account of getAccounts()) {
    const { accountCombinedKey, accountBalance, creditLimitAmount } = account;
    const lowest = isTarnLoanAccount(account)
      ? Number.NEGATIVE_INFINITY
      : -Number(creditLimitAmount);
    const bookings = getBookings(accountCombinedKey);
    expect(bookings.length).toBeGreaterThan(5);
    let balance = accountBalance.balance.decimalValue;
    for (const { transaction } of bookings) {
      expect(transaction.balance.decimalValue).toBe(balance);
      expect(balance).toBeGreaterThanOrEqual(lowest);
      balance = addAmounts(balance, -(transaction.transactionAmount?.amount?.decimalValue ?? 0));
    }
  }
});

test('wages come once a month, on its last working day, and what one account sends another gets', () => {
  openDemo('DK', '2026-06-10');
  const { texts } = getDemoCustomer();
  const find = (key: DemoAccount, text: string) =>
    getBookings(key).filter(({ movement }) => movement.text === text);
  const wages = find(DemoAccount.SALARY, texts.salary).map(({ movement }) => movement.date);
  expect(wages.slice(0, 3)).toEqual(['2026-05-29', '2026-04-30', '2026-03-31']);

  const toDays = (bookings: ReturnType<typeof find>) =>
    bookings.map(({ movement }) => `${movement.date} ${Math.abs(movement.value)}`);
  expect(toDays(find(DemoAccount.BILLS, texts.toBills))).toEqual(
    toDays(find(DemoAccount.SALARY, texts.toBills)),
  );
  expect(getFutureMovements(DemoAccount.SALARY).map(({ text }) => text)).toContain(texts.salary);
});

test('a payment changes balance and bookings until the demo is reset; each country has its own', () => {
  openDemo('DK', '2026-06-10');
  const getBalance = () => getAccounts()[0]?.accountBalance.balance.decimalValue ?? 0;
  const before = getBalance();
  book(DemoAccount.SALARY, { text: 'Gave', value: -100.1, way: { kind: 'interest' } });
  expect(getBalance()).toBe(addAmounts(before, -100.1));
  expect(getBookings(DemoAccount.SALARY)[0]?.transaction).toMatchObject({
    transactionText: 'Gave',
    balance: { decimalValue: getBalance() },
  });

  showCountry('NO');
  expect(getBookings(DemoAccount.SALARY)[0]?.movement.text).not.toBe('Gave');
  showCountry('DK');
  resetDemo();
  expect(getBalance()).toBe(before);
});

test('a dividend is paid for the shares of that day, not for those bought later', () => {
  openDemo('DK', '2026-12-26');
  const custodyAccountCombinedKey = 'custody-savings';
  placeTradeOrder({
    custodyAccountCombinedKey,
    securityCombinedKey: 'DK-share-2',
    orderType: SecurityOrderType.INSTANT,
    tradeType: TradeOrderType.BUY,
    quantity: 1,
  });
  // Half of the 96 that are held now.
  expect(listDividendPayments(custodyAccountCombinedKey)).toMatchObject([
    {
      date: '2026-04-15T00:00:00.000Z',
      shares: { securityCombinedKey: 'DK-share-5', quantity: 48 },
    },
  ]);
});
