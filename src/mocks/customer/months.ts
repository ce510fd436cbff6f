import type { Dayjs } from 'dayjs';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { getMonthlyPlan, LAST_WORKING_DAY } from './monthlyPlan';
import { type DatedMovement, type Movement, sumOf } from './movements';
import { drawPurchases } from './purchases';
import { toSeed } from './toSeed';

const getLastWorkingDay = (month: Dayjs) => {
  const end = month.endOf('month');
  const daysPastFriday = [2, 0, 0, 0, 0, 0, 1][end.day()] ?? 0;
  return end.date() - daysPastFriday;
};

/** Everything that a month brings to an account and takes from it, the earliest first. */
export const getMovementsIn = (month: Dayjs, accountCombinedKey: string): DatedMovement[] => {
  const monthName = month.format('YYYY-MM');
  const fake = createFakerInstance(toSeed(`${accountCombinedKey}${monthName}`));
  const plan = getMonthlyPlan(accountCombinedKey);
  const budget = sumOf(plan.map(([, movement]) => movement));
  const purchases = drawPurchases(accountCombinedKey, budget, fake).map(
    (purchase): readonly [number, Movement] => [fake.whole(1, month.daysInMonth()), purchase],
  );
  return [...plan, ...purchases]
    .map(([day, movement]) => ({
      ...movement,
      day: day === LAST_WORKING_DAY ? getLastWorkingDay(month) : day,
    }))
    .sort((first, second) => first.day - second.day)
    .map(({ day, ...movement }, index) => ({
      ...movement,
      key: `${accountCombinedKey}-${monthName}-${index}`,
      date: `${monthName}-${String(day).padStart(2, '0')}`,
    }));
};
