import type { CurrencyCode } from '~/api/types/CurrencyCode';
import type { AmountWithCurrency, DecimalDescription } from '~/api/types/money';

/** `integerValue` is whole: the plain product can be a fraction off (128.02 times 100 is). */
export const amount = (decimalValue: number, noOfDecimals = 2): DecimalDescription => ({
  decimalValue,
  integerValue: Math.round(decimalValue * 10 ** noOfDecimals),
  noOfDecimals,
});

export const money = (
  decimalValue: number,
  currencyCode: CurrencyCode,
): Required<AmountWithCurrency> => ({ amount: amount(decimalValue), currencyCode });
