import type { AmountWithCurrency, DecimalDescription } from '~/api/types/money';
import { hasKey, hasValue } from './plainValueGuards';

export const isDecimalDescription = (value: unknown): value is DecimalDescription =>
  hasKey(value, 'decimalValue') && hasKey(value, 'integerValue') && hasKey(value, 'noOfDecimals');

export const isAmountWithCurrency = (value: unknown): value is AmountWithCurrency =>
  hasValue(value, 'currencyCode') &&
  hasValue(value, 'amount') &&
  isDecimalDescription(value.amount);
