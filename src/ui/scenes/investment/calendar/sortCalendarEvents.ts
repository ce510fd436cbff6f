import type { InvestmentCalendarEvent } from '~/api/types/securities';
import { toDateTimeString } from '~/base/helpers/dates';

export type CalendarDay = { readonly date: string; readonly data: InvestmentCalendarEvent[] };

/** Events by their day in UTC, in the order in which the bank sends them. */
export const sortCalendarEvents = (events: readonly InvestmentCalendarEvent[]): CalendarDay[] => {
  const days = new Map<string, InvestmentCalendarEvent[]>();
  for (const event of events) {
    const date = toDateTimeString(event.beginDateTime);
    days.set(date, [...(days.get(date) ?? []), event]);
  }
  return [...days].map(([date, data]) => ({ date, data }));
};
