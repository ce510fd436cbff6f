import { dateUtc } from '~/base/helpers/dates';

// Money is counted in hundredths here, so that what is added up stays exact.

type Debt = {
  readonly debt: number;
  /** In percent a year. */
  readonly rate: number;
  /** What the lender takes beside the interest, in percent of the debt a year. */
  readonly contributionRate?: number;
  readonly monthsBetween: number;
  readonly fee?: number;
};

type Terms = Debt & { readonly settlement: number; readonly firstDate: string };

export type Payment = {
  readonly date: string;
  readonly debtBefore: number;
  readonly interest: number;
  readonly contribution: number;
  readonly fee: number;
  readonly repayment: number;
  readonly settlement: number;
  readonly remainingDebt: number;
};

const share = (debt: number, rate: number, months: number) =>
  Math.round((debt * rate * months) / 1200);

export const sum = <Item>(items: readonly Item[], getValue: (item: Item) => number) =>
  items.reduce((total, item) => total + getValue(item), 0);

/** All payments until nothing is owed; the last one takes what is left. */
export const createPayments = ({
  debt,
  rate,
  contributionRate = 0,
  monthsBetween,
  fee = 0,
  settlement,
  firstDate,
}: Terms): readonly Payment[] => {
  const payments: Payment[] = [];
  let remainingDebt = debt;
  while (remainingDebt > 0) {
    const debtBefore = remainingDebt;
    const interest = share(debtBefore, rate, monthsBetween);
    const contribution = share(debtBefore, contributionRate, monthsBetween);
    const costs = interest + contribution + fee;
    if (settlement <= costs) {
      throw { statusCode: 400, title: 'Ydelsen er for lav: den dækker ikke renter og gebyrer.' };
    }
    const repayment = Math.min(debtBefore, settlement - costs);
    remainingDebt -= repayment;
    payments.push({
      date: dateUtc(firstDate)
        .add(payments.length * monthsBetween, 'month')
        .format('YYYY-MM-DD'),
      debtBefore,
      interest,
      contribution,
      fee,
      repayment,
      settlement: repayment + costs,
      remainingDebt,
    });
  }
  return payments;
};

/** The equal payments that clear a debt in a number of times. */
export const getSettlement = (
  { debt, rate, contributionRate = 0, monthsBetween, fee = 0 }: Debt,
  count: number,
) => {
  const growth = ((rate + contributionRate) * monthsBetween) / 1200;
  const payment = growth === 0 ? debt / count : (debt * growth) / (1 - (1 + growth) ** -count);
  // One more, or interest that was rounded up would be left over for another payment.
  return Math.ceil(payment) + 1 + fee;
};

/** Loans are paid on the first day of a month. */
export const getNextFirst = (monthsBetween: number) => {
  const nextMonth = dateUtc().startOf('month').add(1, 'month');
  return nextMonth
    .add((monthsBetween - (nextMonth.month() % monthsBetween)) % monthsBetween, 'month')
    .format('YYYY-MM-DD');
};
