/*
 * Checks that a payment plan brings the debt to exactly zero in the number of payments asked for,
 * and that a settlement too low to repay anything throws. Amounts are whole hundredths, so the
 * sums can be compared exactly.
 */
import { createPayments, getSettlement, sum } from './repayment';

const loan = { debt: 18_642_055, rate: 6.45, monthsBetween: 1, fee: 1500 };

test.each([
  ['a settlement of the customer', 350_000],
  ['a settlement for a number of payments', getSettlement(loan, 60)],
])('%s clears the debt to the last øre', (_, settlement) => {
  const payments = createPayments({ ...loan, settlement, firstDate: '2027-01-01' });
  expect(sum(payments, ({ repayment }) => repayment)).toBe(loan.debt);
  expect(sum(payments, (payment) => payment.settlement)).toBe(
    loan.debt + sum(payments, ({ interest, fee }) => interest + fee),
  );
  expect(payments.at(-1)?.remainingDebt).toBe(0);
});

test('a debt is cleared in the wanted number of payments', () => {
  const settlement = getSettlement(loan, 60);
  const payments = createPayments({ ...loan, settlement, firstDate: '2027-01-31' });
  expect(payments).toHaveLength(60);
  // Each date is counted from the first one, so the shorter February doesn't pull March down to
  // the 28th.
  expect(payments.map(({ date }) => date).slice(0, 3)).toEqual([
    '2027-01-31',
    '2027-02-28',
    '2027-03-31',
  ]);
});

test('no few øre are left over for one payment more', () => {
  const mortgage = { debt: 402_200_000, rate: 3.5, contributionRate: 0.65, monthsBetween: 3 };
  const settlement = getSettlement(mortgage, 68);
  expect(createPayments({ ...mortgage, settlement, firstDate: '2027-01-01' })).toHaveLength(68);
});

// The first month costs 100,201 in interest and 1,500 in fee, which is more than the 90,000 paid.
test('a settlement that the interest eats up is refused', () => {
  expect(() => createPayments({ ...loan, settlement: 90_000, firstDate: '2027-01-01' })).toThrow();
});
