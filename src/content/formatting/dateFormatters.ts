import dayjs from 'dayjs';
import { getBankDay } from '~/api/queries/payments/bankClock';
import { SegmentType } from '~/api/types/SegmentType';
import { type DateValue, dateUtc, getDateInstance, readInUtc } from '~/base/helpers/dates';
import type { DateLocale } from './DateLocale';

export interface DateParts {
  readonly minutes: string;
  readonly hours: string;
  readonly day: string;
  readonly month: string;
  readonly year: string;
  readonly dayName: string;
  readonly monthName: string;
}

type DateFormatter = (value: DateValue) => string;

/** Screens pass an empty text for a date that is missing; the library would write "Invalid Date". */
const formatValid = (date: dayjs.Dayjs, pattern: string): string =>
  date.isValid() ? date.format(pattern) : '';

const readLocally = (value: DateValue, dateLocale: DateLocale): dayjs.Dayjs =>
  dayjs(getDateInstance(value)).locale(dateLocale);

export const formatDate = (value: DateValue, pattern: string): string =>
  formatValid(readInUtc(value), pattern);

export const formatShortDateFactory =
  (pattern: string): DateFormatter =>
  (value) =>
    formatDate(value, pattern);

/** Today is the bank's day: what is paid after midnight is paid today, wherever the phone is. */
export const fomartLongDate = (
  value: DateValue,
  pattern: string,
  dateLocale: DateLocale,
): string => {
  const date = readInUtc(value);
  switch (date.startOf('day').diff(dateUtc(getBankDay()), 'day')) {
    case 0:
      return dateLocale.today;
    case 1:
      return dateLocale.tomorrow;
    case -1:
      return dateLocale.yesterday;
    default:
      return formatValid(date.locale(dateLocale), pattern);
  }
};

export const formatLongDateFactory =
  (pattern: string, dateLocale: DateLocale): DateFormatter =>
  (value) =>
    fomartLongDate(value, pattern, dateLocale);

export const formatAccessibleDateFactory =
  (pattern: string, dateLocale: DateLocale): DateFormatter =>
  (value) =>
    formatValid(readInUtc(value).locale(dateLocale), pattern);

export const formatDateForSegmentFactory =
  (formatShortDate: DateFormatter, formatLongDate: DateFormatter) =>
  (segment: SegmentType | undefined, value: DateValue): string =>
    segment === SegmentType.BUSINESS ? formatShortDate(value) : formatLongDate(value);

export const formatTime = (value: DateValue, dateLocale: DateLocale): string =>
  formatValid(readLocally(value, dateLocale), dateLocale.formats.LT);

export const formatTimeFactory =
  (dateLocale: DateLocale): DateFormatter =>
  (value) =>
    formatTime(value, dateLocale);

export const getDateParts = (value: DateValue, dateLocale: DateLocale): DateParts => {
  const date = readLocally(value, dateLocale);
  return {
    minutes: formatValid(date, 'mm'),
    hours: formatValid(date, 'HH'),
    day: formatValid(date, 'D'),
    month: formatValid(date, 'M'),
    year: formatValid(date, 'YYYY'),
    dayName: formatValid(date, 'dddd'),
    monthName: formatValid(date, 'MMMM'),
  };
};

export const getDatePartsFactory =
  (dateLocale: DateLocale) =>
  (value: DateValue): DateParts =>
    getDateParts(value, dateLocale);

export const formatRelativeTimeFactory =
  (dateLocale: DateLocale): DateFormatter =>
  (value) => {
    const date = dateUtc(getDateInstance(value)).locale(dateLocale);
    return date.isValid() ? date.fromNow() : '';
  };
