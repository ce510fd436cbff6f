import type { DecimalDescription } from '~/api/types/money';

/** How many pieces of a security: plain digits, the same in every language. */
export const formatQuantity = (quantity?: Pick<DecimalDescription, 'decimalValue'>) =>
  String(quantity?.decimalValue ?? 0);
