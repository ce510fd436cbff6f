import type { DateLocale } from './DateLocale';

export interface DurationParts {
  readonly years?: number;
  readonly months?: number;
  readonly days?: number;
}

const toCount = (digits: string | undefined): number | undefined =>
  digits === undefined ? undefined : Number.parseInt(digits, 10);

/** Of an ISO 8601 duration; times of day are not read. */
export const getDurationYearsMonthsAndDays = (duration: string): DurationParts => {
  const [, years, months, days] = /P(?:(\d+)Y)?(?:(\d+)M)?(?:(\d+)D)?/.exec(duration) ?? [];
  return { years: toCount(years), months: toCount(months), days: toCount(days) };
};

export const toISODurationFormat = (years: number, months?: number): string =>
  `P${years}Y${months ? `${months}M` : ''}`;

export const formatDuration =
  ({ relativeTime }: DateLocale) =>
  (duration: string): string => {
    const { years, months, days } = getDurationYearsMonthsAndDays(duration);
    return [
      { count: years, text: relativeTime.yy },
      { count: months, text: relativeTime.MM },
      { count: days, text: relativeTime.dd },
    ]
      .filter(({ count }) => count)
      .map(({ count, text }) => text.replace('%d', String(count)))
      .join(' ');
  };
