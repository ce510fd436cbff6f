/*
 * Checks how plan rows are split into years, payments and yearly sums, using rows that carry only
 * a date and perhaps a year.
 */
import type { CoreLoanPaymentPlanRow } from '~/api/types/loans';
import { getRepaymentPlan, getRepaymentPlanYears, getShownRows } from './repaymentPlan';

const row = (paymentDate: string, paymentYear?: number) =>
  ({ paymentDate, paymentYear }) as CoreLoanPaymentPlanRow;

/**
 * Rows with a year are sums, the rest payments. 23:30 UTC on 31 December is already 2028 in zones
 * an hour or more ahead, and 2029 occurs twice to test for duplicates.
 */
const rows = [
  row('2028-01-01', 2028),
  row('2027-12-31T23:30:00Z'),
  row('2027-02-01'),
  row('2027-12-31', 2027),
  row('2029-12-31', 2029),
  row('2029-12-31', 2029),
];

test('a plan has each of its years once, and a payment belongs to its year in UTC', () => {
  expect(getRepaymentPlanYears(rows)).toEqual([2027, 2028, 2029]);
  expect(getShownRows(rows, 2027)).toEqual([rows[1], rows[2]]);
});

test('a year without payments shows its sums; without any year, all payments stand by date', () => {
  expect(getShownRows(rows, 2028)).toEqual([rows[0]]);
  expect(getRepaymentPlan(rows)).toEqual([rows[2], rows[1]]);
});
