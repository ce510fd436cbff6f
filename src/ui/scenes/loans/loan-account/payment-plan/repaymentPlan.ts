import type { CoreLoanPaymentPlanRow } from '~/api/types/loans';
import { readInUtc, sortByDates } from '~/base/helpers/dates';
import { isDefined } from '~/base/helpers/values';

type Rows = readonly CoreLoanPaymentPlanRow[];

/** Those that the bank sums up, the earliest first. */
export const getRepaymentPlanYears = (rows: Rows): readonly number[] =>
  [...new Set(rows.map(({ paymentYear }) => paymentYear).filter(isDefined))].sort((a, b) => a - b);

/** The payments of one year, or all of them by date. */
export const getRepaymentPlan = (rows: Rows, year?: number): Rows => {
  const payments = rows.filter(({ paymentYear }) => !paymentYear);
  return year
    ? payments.filter(({ paymentDate }) => readInUtc(paymentDate).year() === year)
    : [...payments].sort((a, b) => sortByDates(a.paymentDate, b.paymentDate));
};

export const getYearlySummary = (
  rows: Rows,
  year: number,
  summaryKey: 'depreciationAmount' | 'settlementAmount' = 'depreciationAmount',
) => rows.find(({ paymentYear }) => paymentYear === year)?.[summaryKey];

/** What the screen shows of a year: its payments, or else its sums. */
export const getShownRows = (rows: Rows, year?: number): Rows => {
  const payments = getRepaymentPlan(rows, year);
  return payments.length > 0 || !year
    ? payments
    : rows.filter(({ paymentYear }) => paymentYear === year);
};
