import { Locale } from '~/api/types/Locale';

/** How one language writes numbers. */
export interface NumberLocale {
  readonly groupingSeparator: string;
  readonly decimalSeparator: string;
  /** The percent sign with the space that the language puts before it. */
  readonly percentSuffix: string;
  readonly symbolPosition: 'before' | 'after';
  /** Currencies that are missing here are written with their code. */
  readonly currencySymbols: Readonly<Record<string, string>>;
}

export const NO_BREAK_SPACE = '\u00a0';

/*
 * Unicode CLDR 48. The phones' script engines carry different versions of these facts, or none,
 * and an amount must read the same everywhere.
 */

const danish: NumberLocale = {
  groupingSeparator: '.',
  decimalSeparator: ',',
  percentSuffix: `${NO_BREAK_SPACE}%`,
  symbolPosition: 'after',
  currencySymbols: {
    AUD: 'AU$',
    BRL: 'R$',
    CAD: 'CA$',
    CNY: 'CN¥',
    DKK: 'kr.',
    EUR: '€',
    GBP: '£',
    HKD: 'HK$',
    ILS: '₪',
    INR: '₹',
    JPY: 'JP¥',
    KRW: '₩',
    MXN: 'MX$',
    NZD: 'NZ$',
    THB: '฿',
    TWD: 'NT$',
    USD: 'US$',
    VND: '₫',
  },
};

const norwegian: NumberLocale = {
  groupingSeparator: NO_BREAK_SPACE,
  decimalSeparator: ',',
  percentSuffix: `${NO_BREAK_SPACE}%`,
  symbolPosition: 'after',
  currencySymbols: { EUR: '€', GBP: '£', NOK: 'kr' },
};

/** Norwegian kroner are no "kr" to a Swede, who would take them for kronor. */
const swedish: NumberLocale = { ...norwegian, currencySymbols: { EUR: '€', GBP: '£' } };

const english: NumberLocale = {
  groupingSeparator: ',',
  decimalSeparator: '.',
  percentSuffix: '%',
  symbolPosition: 'before',
  currencySymbols: {
    AUD: 'A$',
    BRL: 'R$',
    CAD: 'CA$',
    CNY: 'CN¥',
    EUR: '€',
    GBP: '£',
    HKD: 'HK$',
    ILS: '₪',
    INR: '₹',
    JPY: '¥',
    KRW: '₩',
    MXN: 'MX$',
    NZD: 'NZ$',
    PHP: '₱',
    TWD: 'NT$',
    USD: '$',
    VND: '₫',
  },
};

/** The language whose number rules a language of the app borrows. */
export const numberFormatLocaleMapper = (locale: Locale): Locale => {
  switch (locale) {
    case Locale.SV_SE:
    case Locale.NN_NO:
      return Locale.NB_NO;
    case Locale.FO_FO:
    case Locale.KL_GL:
      return Locale.DA_DK;
    default:
      return locale;
  }
};

export const getNumberLocale = (locale: Locale): NumberLocale => {
  if (locale === Locale.SV_SE) {
    return swedish;
  }
  switch (numberFormatLocaleMapper(locale)) {
    case Locale.DA_DK:
      return danish;
    case Locale.NB_NO:
      return norwegian;
    default:
      return english;
  }
};

/** ISO 4217 minor units, where they are not two. */
const minorUnits: Readonly<Record<string, number>> = {
  ...Object.fromEntries(
    'BIF CLP DJF GNF ISK JPY KMF KRW PYG RWF UGX UYI VND VUV XAF XOF XPF'
      .split(' ')
      .map((currency) => [currency, 0]),
  ),
  ...Object.fromEntries('BHD IQD JOD KWD LYD OMR TND'.split(' ').map((currency) => [currency, 3])),
  CLF: 4,
  UYW: 4,
};

export const getMinorUnits = (currency: string): number => minorUnits[currency] ?? 2;
