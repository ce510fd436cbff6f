import da from 'dayjs/locale/da';
import fo from 'dayjs/locale/fo';
import nb from 'dayjs/locale/nb';
import nn from 'dayjs/locale/nn';
import sv from 'dayjs/locale/sv';
import type { DateLocale } from './DateLocale';

type LibraryLocale = Pick<DateLocale, 'months' | 'weekdays' | 'formats' | 'relativeTime'> & ILocale;

const dayFirst = {
  shortDateFormat: 'DD.MM.YYYY',
  longDateFormat: 'D. MMMM YYYY',
};

export const danishDates: DateLocale = {
  ...(da as LibraryLocale),
  ...dayFirst,
  accessibleDateFormat: 'dddd [den] D. MMMM YYYY',
  today: 'I dag',
  tomorrow: 'I morgen',
  yesterday: 'I går',
};

export const faroeseDates: DateLocale = {
  ...(fo as LibraryLocale),
  ...dayFirst,
  accessibleDateFormat: 'dddd, D. MMMM YYYY',
  today: 'Í dag',
  tomorrow: 'Í morgin',
  yesterday: 'Í gjár',
};

export const bokmaalDates: DateLocale = {
  ...(nb as LibraryLocale),
  ...dayFirst,
  accessibleDateFormat: 'dddd D. MMMM YYYY',
  today: 'I dag',
  tomorrow: 'I morgen',
  yesterday: 'I går',
};

export const nynorskDates: DateLocale = {
  ...(nn as LibraryLocale),
  ...dayFirst,
  accessibleDateFormat: 'dddd D. MMMM YYYY',
  today: 'I dag',
  tomorrow: 'I morgon',
  yesterday: 'I går',
};

export const swedishDates: DateLocale = {
  ...(sv as LibraryLocale),
  shortDateFormat: 'YYYY-MM-DD',
  longDateFormat: 'D MMMM YYYY',
  accessibleDateFormat: 'dddd D MMMM YYYY',
  today: 'I dag',
  tomorrow: 'I morgon',
  yesterday: 'I går',
};

export const englishDates: DateLocale = {
  // The library's own record, "en", has no time format, and dates without a language use it.
  name: 'en-US',
  months: [
    'January',
    'February',
    'March',
    'April',
    'May',
    'June',
    'July',
    'August',
    'September',
    'October',
    'November',
    'December',
  ],
  weekdays: ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'],
  formats: { LT: 'h:mm A' },
  relativeTime: {
    future: 'in %s',
    past: '%s ago',
    s: 'a few seconds',
    m: 'a minute',
    mm: '%d minutes',
    h: 'an hour',
    hh: '%d hours',
    d: 'a day',
    dd: '%d days',
    M: 'a month',
    MM: '%d months',
    y: 'a year',
    yy: '%d years',
  },
  // The month by name: a customer of a Nordic bank would take 03/05/2024 for the 3rd of May.
  shortDateFormat: 'MMM D, YYYY',
  longDateFormat: 'MMMM D, YYYY',
  accessibleDateFormat: 'dddd, MMMM D, YYYY',
  today: 'Today',
  tomorrow: 'Tomorrow',
  yesterday: 'Yesterday',
};

export const greenlandicDates: DateLocale = {
  name: 'kl',
  months: [
    'januaari',
    'februaari',
    'marsi',
    'apriili',
    'maaji',
    'juuni',
    'juuli',
    'aggusti',
    'septembari',
    'oktobari',
    'novembari',
    'decembari',
  ],
  weekdays: [
    'sapaat',
    'ataasinngorneq',
    'marlunngorneq',
    'pingasunngorneq',
    'sisamanngorneq',
    'tallimanngorneq',
    'arfininngorneq',
  ],
  weekStart: 1,
  formats: { LT: 'HH:mm' },
  relativeTime: {
    future: '%s qaangiuppata',
    past: '%s matuma siorna',
    s: 'sekuntit arlallit',
    m: 'minutsi ataaseq',
    mm: 'minutsit %d',
    h: 'nalunaaquttap akunnera ataaseq',
    hh: 'nalunaaquttap akunneri %d',
    d: 'ulloq ataaseq',
    dd: 'ullut %d',
    M: 'qaammat ataaseq',
    MM: 'qaammatit %d',
    y: 'ukioq ataaseq',
    yy: 'ukiut %d',
  },
  ...dayFirst,
  accessibleDateFormat: 'dddd, D. MMMM YYYY',
  today: 'Ullumi',
  tomorrow: 'Aqagu',
  yesterday: 'Ippassaq',
};
