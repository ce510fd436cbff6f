import type { Locale } from '~/api/types/Locale';
import { formatDecimal } from './formatDecimal';
import { getMinorUnits, getNumberLocale, NO_BREAK_SPACE } from './numberLocales';

export const CurrencyDisplay = {
  Code: 'code',
  Symbol: 'symbol',
} as const;
export type CurrencyDisplay = (typeof CurrencyDisplay)[keyof typeof CurrencyDisplay];

export interface NumberFormatOptions {
  readonly style?: 'currency' | 'percent' | 'decimal';
  readonly currency?: string;
  readonly currencyDisplay?: CurrencyDisplay;
  readonly minimumFractionDigits?: number;
  readonly maximumFractionDigits?: number;
}

export interface NumberFormatRequest {
  readonly value: number;
  readonly locale: Locale;
  readonly showCurrencyDisplay: boolean;
  readonly formatOptions?: NumberFormatOptions;
}

const assertCurrency = ({ style, currency }: NumberFormatOptions): void => {
  if (currency === undefined && style === 'currency') {
    throw new TypeError('Currency code is required with currency style');
  }
  if (currency !== undefined && !/^[a-z]{3}$/i.test(currency)) {
    throw new RangeError(`Invalid currency code: ${currency}`);
  }
};

const getFractionDigits = ({
  style,
  currency = '',
  minimumFractionDigits: minimum,
  maximumFractionDigits: maximum,
}: NumberFormatOptions) => {
  const usual = style === 'currency' ? getMinorUnits(currency) : 0;
  const usualMaximum = style === 'currency' || style === 'percent' ? usual : 3;
  const digits = {
    minimumFractionDigits: minimum ?? Math.min(usual, maximum ?? usual),
    maximumFractionDigits: maximum ?? Math.max(usualMaximum, minimum ?? 0),
  };
  if (
    !(digits.minimumFractionDigits >= 0) ||
    !(digits.maximumFractionDigits >= digits.minimumFractionDigits)
  ) {
    throw new RangeError(`Invalid fraction digits: ${minimum} to ${maximum}`);
  }
  return digits;
};

/** The currency's code, when the language has no symbol for it. */
export const getCurrencySymbol = (locale: Locale, currency: string): string =>
  getNumberLocale(locale).currencySymbols[currency] ?? currency;

const addSymbol = (number: string, locale: Locale, currency: string): string => {
  const symbol = getCurrencySymbol(locale, currency);
  if (getNumberLocale(locale).symbolPosition === 'after') {
    return `${number}${NO_BREAK_SPACE}${symbol}`;
  }
  const endsInLetter = /[a-z]$/i.test(symbol);
  return `${symbol}${endsInLetter ? NO_BREAK_SPACE : ''}${number}`;
};

/**
 * Every number that the app shows. The minus is always a plain hyphen before all else; a currency
 * code stands behind the number, or not at all.
 */
export const numberFormat = ({
  value,
  locale,
  showCurrencyDisplay,
  formatOptions = {},
}: NumberFormatRequest): string => {
  const { style, currency, currencyDisplay } = formatOptions;
  assertCurrency(formatOptions);
  const numberLocale = getNumberLocale(locale);
  const isPercent = style === 'percent';
  const hasCode = currency !== undefined && currencyDisplay === CurrencyDisplay.Code;

  let text = formatDecimal(value, numberLocale, {
    ...getFractionDigits(formatOptions),
    shift: isPercent ? 2 : 0,
  });
  if (isPercent) {
    text += numberLocale.percentSuffix;
  } else if (style === 'currency' && currency !== undefined && !hasCode) {
    text = addSymbol(text, locale, currency);
  }
  const sign = value < 0 || Object.is(value, -0) ? '-' : '';
  const code = showCurrencyDisplay && hasCode ? ` ${currency}` : '';
  return `${sign}${text}${code}`;
};
