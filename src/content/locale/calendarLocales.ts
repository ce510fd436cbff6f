import { Locale } from '~/api/types/Locale';
import type { DateLocale } from '~/content/formatting/DateLocale';
import { getI18nLocale } from '~/content/formatting/i18nLocales';

export type CalendarLocale = {
  monthNames: string[];
  /** From Sunday on. */
  dayNamesShort: string[];
};

/** What the date picker writes over months and columns, by language. */
export const calendarLocales: {
  locales: Partial<Record<Locale, CalendarLocale>>;
  defaultLocale?: Locale;
} = { locales: {} };

export const toCalendarLocale = ({
  months,
  weekdays,
}: Pick<DateLocale, 'months' | 'weekdays'>): CalendarLocale => ({
  monthNames: months.map((month) => month.toUpperCase()),
  dayNamesShort: weekdays.map((weekday) => weekday.charAt(0).toUpperCase()),
});

export const initializeDatePickerLocalization = () => {
  for (const locale of Object.values(Locale)) {
    const dateLocale = getI18nLocale(locale)?.dateLocale;
    if (dateLocale) {
      calendarLocales.locales[locale] = toCalendarLocale(dateLocale);
    }
  }
};
