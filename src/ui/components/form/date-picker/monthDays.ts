import { type DateValue, dateUtc, getDateInstance } from '~/base/helpers/dates';

const DAY_FORMAT = 'YYYY-MM-DD';

/** Steps to another month: its first day. */
export const moveMonth = (day: DateValue, months: number) =>
  dateUtc(getDateInstance(day)).startOf('month').add(months, 'month').format(DAY_FORMAT);

/** The whole weeks, from Monday on, that hold the days of a month. */
export const getMonthWeeks = (firstDay: string) => {
  const first = dateUtc(firstDay);
  const daysBefore = (first.day() + 6) % 7;
  const weekCount = Math.ceil((daysBefore + first.daysInMonth()) / 7);
  return Array.from({ length: weekCount }, (_, week) =>
    Array.from({ length: 7 }, (__, weekday) =>
      first.add(week * 7 + weekday - daysBefore, 'day').format(DAY_FORMAT),
    ),
  );
};
