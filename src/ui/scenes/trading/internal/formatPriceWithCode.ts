import {
  type CurrencyFormatOptions,
  formatWithCurrencyCode,
} from '~/content/formatting/formatCurrency';

/** Of a limit, and of whatever else is traded by: exchanges go into finer steps than money does. */
export const PRICE_DECIMALS = 4;

export const formatPriceWithCode = (currencyCode: string): CurrencyFormatOptions => {
  const { intl, ...options } = formatWithCurrencyCode(currencyCode);
  return { ...options, intl: { ...intl, maximumFractionDigits: PRICE_DECIMALS } };
};
