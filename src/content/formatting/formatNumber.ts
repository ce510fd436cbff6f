import type { Locale } from '~/api/types/Locale';
import type { DecimalDescription } from '~/api/types/money';
import { isDefined } from '~/base/helpers/values';
import { type NumberFormatOptions, numberFormat } from './numberFormat';
import { getNumberLocale } from './numberLocales';

export interface FormatNumberRequest {
  readonly value: number | undefined;
  readonly formatOptions?: NumberFormatOptions;
}

export interface NumberSeparators {
  readonly groupingSeparator: string;
  readonly decimalSeparator: string;
}

/** An unknown number gives no text. */
export const formatNumberFactory =
  (locale: Locale) =>
  ({ value, formatOptions }: FormatNumberRequest): string =>
    value === undefined
      ? ''
      : numberFormat({ value, formatOptions, locale, showCurrencyDisplay: false });

/** A percentage that the bank leaves out, or has only in part, gives no text. */
export const formatPercentage = (
  value: DecimalDescription | undefined,
  locale: Locale,
  showPercentSign = true,
): string => {
  const { integerValue, noOfDecimals } = value ?? {};
  if (!isDefined(integerValue) || !isDefined(noOfDecimals)) {
    return '';
  }
  const text = numberFormat({
    value: integerValue * 0.1 ** (noOfDecimals + 2),
    locale,
    showCurrencyDisplay: false,
    formatOptions: { style: 'percent', minimumFractionDigits: noOfDecimals },
  });
  return showPercentSign ? text : text.replace('%', '').trim();
};

export const formatPercentageFactory =
  (locale: Locale) =>
  (value: DecimalDescription | undefined, showPercentSign = true): string =>
    formatPercentage(value, locale, showPercentSign);

export const numberSeparatorsFactory = (locale: Locale) => (): NumberSeparators => {
  const { groupingSeparator, decimalSeparator } = getNumberLocale(locale);
  return { groupingSeparator, decimalSeparator };
};
