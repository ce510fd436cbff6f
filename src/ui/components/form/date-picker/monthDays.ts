import { type DateValue, dateUtc, readInUtc } from '~/base/helpers/dates';

const DAY_FORMAT = 'YYYY-MM-DD';

/** Steps to another month: its first day. */
export const moveMonth = (day: DateValue, months: number) =>
  readInUtc(day).startOf('month').add(months, 'month').format(DAY_FORMAT);

/** The day itself, or the next that isn't closed. */
export const findOpenDay = (day: string, closedDays: readonly string[] = []): string =>
  closedDays.includes(day)
    ? findOpenDay(dateUtc(day).add(1, 'day').format(DAY_FORMAT), closedDays)
    : day;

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
