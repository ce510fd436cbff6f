import type { DecimalDescription } from '~/api/types/money';

/**
 * `integerValue` is not rounded and can be a tiny fraction off (1.1 gives 110.00000000000001), so
 * it must not be sent as the amount of a payment.
 */
export const getDecimalDescription = (
  decimalValue: number,
  noOfDecimals = 2,
): DecimalDescription => ({
  decimalValue,
  integerValue: decimalValue * 10 ** noOfDecimals,
  noOfDecimals,
});
