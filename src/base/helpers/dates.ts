import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import utc from 'dayjs/plugin/utc';
import type { DateString } from '~/api/types/dates';

dayjs.extend(utc);
dayjs.extend(relativeTime);

/** A text in ISO 8601 form, or milliseconds since the epoch. */
export type DateValue = Date | string | number;

/**
 * A text without a time is midnight UTC of that day; one with a time but no offset is local. The back end
 * leaves out a date that it doesn't know: that is no date either.
 */
export const getDateInstance = (value: DateValue): Date =>
  value instanceof Date ? value : new Date(value ?? Number.NaN);

const dayPattern = /^(\d{4}-\d{2}-\d{2})T00:00:00(\.0+)?([+-]\d{2}:\d{2})?$/;

/** "Tue Oct 11 2022": so the back end writes the dates of loans and of accounts abroad, some with midnight. */
const spelledDayPattern = /^([a-z]{3} [a-z]{3} \d{2} \d{4})( 00:00:00 GMT.*)?$/i;

/** The back end also writes a day as midnight where the bank is, which can be the day before in UTC. */
const withoutMidnight = <Value>(value: Value) =>
  typeof value === 'string'
    ? value.replace(dayPattern, '$1').replace(spelledDayPattern, '$1 00:00:00 GMT+0000')
    : value;

/** The date library in UTC, for arithmetic on calendar days; without a value, now. */
export const dateUtc = (value?: dayjs.ConfigType): dayjs.Dayjs => dayjs.utc(withoutMidnight(value));

export const readInUtc = (value: DateValue): dayjs.Dayjs =>
  dateUtc(getDateInstance(withoutMidnight(value)));

/** The calendar day in UTC, as the back end takes it. */
export const toDateTimeString = (value: DateValue): DateString =>
  readInUtc(value).format('YYYY-MM-DD');

const hasTimeOfDay = (value: DateValue) =>
  typeof value !== 'string' || /\dT\d/.test(withoutMidnight(value));

/** The phone's own calendar day of a moment. A value without a time of day is the day that it says. */
export const toLocalDay = (value: DateValue): DateString =>
  hasTimeOfDay(value)
    ? dayjs(getDateInstance(value)).format('YYYY-MM-DD')
    : toDateTimeString(value);

/** By the phone's own calendar. */
export const isWeekend = (date: Date): boolean => [0, 6].includes(date.getDay());

/** Ascending. */
export const sortByDates = (first: DateValue, second: DateValue): 1 | -1 =>
  dateUtc(first).isAfter(dateUtc(second)) ? 1 : -1;
