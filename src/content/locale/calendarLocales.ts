import type { DateLocale } from '~/content/formatting/DateLocale';

export type CalendarLocale = {
  monthNames: string[];
  /** From Sunday on. */
  dayNamesShort: string[];
};

/** What the date picker writes over months and columns. */
export const toCalendarLocale = ({
  months,
  weekdays,
}: Pick<DateLocale, 'months' | 'weekdays'>): CalendarLocale => ({
  monthNames: months.map((month) => month.toUpperCase()),
  dayNamesShort: weekdays.map((weekday) => weekday.charAt(0).toUpperCase()),
});
