import type { Locale } from '~/api/types/Locale';
import type { DecimalDescription } from '~/api/types/money';
import { isDefined } from '~/base/helpers/values';
import {
  CurrencyDisplay,
  getCurrencySymbol,
  type NumberFormatOptions,
  numberFormat,
} from './numberFormat';

/** A text is read as a number with a decimal point. */
export type Amount = number | string | DecimalDescription;

export interface CurrencyFormatOptions {
  readonly showCurrencyDisplay?: boolean;
  readonly intl?: NumberFormatOptions;
}

const defaultIntl: NumberFormatOptions = {
  style: 'currency',
  currencyDisplay: CurrencyDisplay.Code,
};

const toNumber = (amount: Amount | undefined): number | undefined => {
  if (typeof amount === 'number') {
    return amount;
  }
  return typeof amount === 'string' ? Number.parseFloat(amount) : amount?.decimalValue;
};

/** Banks leave out what they don't know: without an amount or its currency, there is no text. */
export const formatCurrency = (
  amount: Amount | undefined,
  currencyCode: string | undefined,
  locale: Locale,
  { showCurrencyDisplay = false, intl }: CurrencyFormatOptions = {},
): string => {
  const value = toNumber(amount);
  return isDefined(value) && currencyCode
    ? numberFormat({
        value,
        locale,
        showCurrencyDisplay,
        formatOptions: { ...defaultIntl, currency: currencyCode, ...intl },
      })
    : '';
};

export const formatCurrencyFactory =
  (locale: Locale) =>
  (
    amount: Amount | undefined,
    currencyCode: string | undefined,
    options?: CurrencyFormatOptions,
  ): string =>
    formatCurrency(amount, currencyCode, locale, options);

export const formatWithCurrencySymbol = (currencyCode: string): CurrencyFormatOptions => ({
  showCurrencyDisplay: true,
  intl: { currency: currencyCode, currencyDisplay: CurrencyDisplay.Symbol },
});

export const formatWithCurrencyCode = (currencyCode: string): CurrencyFormatOptions => ({
  showCurrencyDisplay: true,
  intl: { currency: currencyCode, currencyDisplay: CurrencyDisplay.Code },
});

const MOST_DECIMALS = 12;

/** With every decimal that is sent, also of a currency that has fewer, like yen. */
export const formatWithTypedDecimals = (
  amount: number,
  options?: CurrencyFormatOptions,
): CurrencyFormatOptions => ({
  ...options,
  intl: {
    ...options?.intl,
    ...(!Number.isInteger(amount) && {
      minimumFractionDigits: 2,
      maximumFractionDigits: MOST_DECIMALS,
    }),
  },
});

export const currencySymbolFactory =
  (locale: Locale) =>
  (currencyCode: string): string =>
    getCurrencySymbol(locale, currencyCode);
