import { dateUtc } from '~/base/helpers/dates';
import { firstCharUpper } from '~/base/helpers/values';
import type { I18n } from '~/content/formatting/i18n';

/** A calendar month; the current one ends today. */
export type SearchMonth = {
  /** "YYYY-MM-DD" */
  readonly dateFrom: string;
  readonly dateTo: string;
  readonly monthYear: string;
  readonly label: string;
};

/** The current month in UTC and those before it, newest first. */
export const getSearchMonths = (count: number, { dateLocale }: Pick<I18n, 'dateLocale'>) => {
  const today = dateUtc().locale(dateLocale);
  return Array.from({ length: count }, (_, monthsBack): SearchMonth => {
    const month = today.subtract(monthsBack, 'month');
    const end = month.endOf('month');
    return {
      dateFrom: month.startOf('month').format('YYYY-MM-DD'),
      dateTo: (end.isAfter(today) ? today : end).format('YYYY-MM-DD'),
      monthYear: firstCharUpper(month.format('MMMM YYYY')),
      label: firstCharUpper(month.format('MMM')).replace('.', ''),
    };
  });
};
