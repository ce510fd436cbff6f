import { Locale } from '~/api/types/Locale';
import type { DateLocale } from './DateLocale';
import {
  formatAccessibleDateFactory,
  formatDateForSegmentFactory,
  formatLongDateFactory,
  formatRelativeTimeFactory,
  formatShortDateFactory,
  formatTimeFactory,
  getDatePartsFactory,
} from './dateFormatters';
import {
  bokmaalDates,
  danishDates,
  englishDates,
  faroeseDates,
  greenlandicDates,
  nynorskDates,
  swedishDates,
} from './dateLocales';
import { formatDuration } from './durations';
import { currencySymbolFactory, formatCurrencyFactory } from './formatCurrency';
import {
  formatNumberFactory,
  formatPercentageFactory,
  numberSeparatorsFactory,
} from './formatNumber';
import { formatPhoneNumberFactory } from './formatPhoneNumber';

const buildI18nLocale = (locale: Locale, dateLocale: DateLocale) => {
  const formatShortDate = formatShortDateFactory(dateLocale.shortDateFormat);
  const formatLongDate = formatLongDateFactory(dateLocale.longDateFormat, dateLocale);
  return {
    locale,
    formatCurrency: formatCurrencyFactory(locale),
    formatNumber: formatNumberFactory(locale),
    numberSeparators: numberSeparatorsFactory(locale),
    formatPercentage: formatPercentageFactory(locale),
    getCurrencySymbol: currencySymbolFactory(locale),
    formatShortDate,
    formatLongDate,
    formatAccessibleDate: formatAccessibleDateFactory(dateLocale.accessibleDateFormat, dateLocale),
    formatDateForSegment: formatDateForSegmentFactory(formatShortDate, formatLongDate),
    getDateParts: getDatePartsFactory(dateLocale),
    formatTime: formatTimeFactory(dateLocale),
    formatRelativeTime: formatRelativeTimeFactory(dateLocale),
    formatPhoneNumber: formatPhoneNumberFactory(),
    formatDuration: formatDuration(dateLocale),
    dateLocale,
  };
};

/** The formatters of one language. */
export type I18nLocale = ReturnType<typeof buildI18nLocale>;

export const DAI18nLocale = buildI18nLocale(Locale.DA_DK, danishDates);
export const FOI18nLocale = buildI18nLocale(Locale.FO_FO, faroeseDates);
export const NBI18nLocale = buildI18nLocale(Locale.NB_NO, bokmaalDates);
export const NNI18nLocale = buildI18nLocale(Locale.NN_NO, nynorskDates);
export const SEI18nLocale = buildI18nLocale(Locale.SV_SE, swedishDates);
export const ENI18nLocale = buildI18nLocale(Locale.EN_US, englishDates);
export const GLI18nLocale = buildI18nLocale(Locale.KL_GL, greenlandicDates);

const i18nLocales: Readonly<Record<Locale, I18nLocale>> = {
  [Locale.DA_DK]: DAI18nLocale,
  [Locale.FO_FO]: FOI18nLocale,
  [Locale.NB_NO]: NBI18nLocale,
  [Locale.NN_NO]: NNI18nLocale,
  [Locale.SV_SE]: SEI18nLocale,
  [Locale.EN_US]: ENI18nLocale,
  [Locale.KL_GL]: GLI18nLocale,
};

/** Nothing for a language of the content service that the app has no formats for. */
export const getI18nLocale = (locale: Locale): I18nLocale | undefined => i18nLocales[locale];
