/*
 * Checks that keys and dates run on across two replies for different accounts; it counts on being
 * the first to ask, since keys must begin at 1.
 */
import { transactionsResponse } from './transactionsResponse';

const list = (accountCombinedKey: string) =>
  transactionsResponse({ accountCombinedKey }).transactionList ?? [];

test('a later list goes on with new keys and earlier days', () => {
  const transactions = [...list('first'), ...list('second')];
  const keys = transactions.map(({ transactionCombinedKey }) => transactionCombinedKey);
  expect(keys).toEqual(Array.from({ length: 40 }, (_, index) => String(index + 1)));
  // The twenty-first transaction opens the second list, twenty steps of ten days after the newest.
  const [newest, oldest] = [transactions[0]!, transactions[20]!];
  const days = (Date.parse(newest.originalDate) - Date.parse(oldest.originalDate)) / 86_400_000;
  expect(days).toBe(200);
  expect(oldest.accountCombinedKey).toBe('second');
});
