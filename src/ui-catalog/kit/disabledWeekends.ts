import { dateUtc } from '~/base/helpers/dates';

const WEEKS = 10;

/** The next Saturdays and Sundays, on which banks and exchanges are closed. */
export const disabledWeekends = (today = dateUtc()) => {
  const saturday = today.startOf('day').add(6 - today.day(), 'day');
  return Array.from({ length: WEEKS }, (_, week) => [
    saturday.add(week, 'week').toDate(),
    saturday.add(week, 'week').add(1, 'day').toDate(),
  ]).flat();
};
