import { getBankDay } from '~/api/queries/payments/bankClock';
import { dateUtc, toDateTimeString } from '~/base/helpers/dates';

const WEEKS = 10;
const SATURDAY = 6;

export const daysFromToday = (days: number) =>
  toDateTimeString(dateUtc(getBankDay()).add(days, 'day').toDate());

/** The Saturdays and Sundays of ten weeks. Weeks begin on Sundays. */
export const disabledWeekends = () => {
  const daysToSaturday = SATURDAY - dateUtc(getBankDay()).day();
  return Array.from({ length: WEEKS }, (_, week) => daysToSaturday + 7 * week).flatMap(
    (saturday) => [daysFromToday(saturday), daysFromToday(saturday + 1)],
  );
};
