import type { AmountWithCurrency } from '~/api/types/money';

export const isIncoming = (money: AmountWithCurrency | undefined) =>
  (money?.amount?.decimalValue ?? 0) > 0;
