import type { TradeInformation } from '~/api/types/custody';
import { formatWithCurrencyCode } from '~/content/formatting/formatCurrency';
import { useIntl } from '~/content/formatting/useIntl';

/** What a custody account can still spend, with the currency. */
export const useCustodyInformationFormatter = (custody: TradeInformation | undefined) => {
  const { formatCurrency } = useIntl();
  if (!custody) {
    return undefined;
  }
  const { availableBalance } = custody;
  return {
    availableBalanceFormatted: availableBalance
      ? formatCurrency(
          availableBalance.amount,
          availableBalance.currencyCode,
          formatWithCurrencyCode(availableBalance.currencyCode),
        )
      : '',
  };
};

/** How much of the security a custody account holds, such as "12.5 items" in any language. */
export const getQuantityFormatted = (custody: TradeInformation | undefined, unit: string) =>
  `${custody?.quantity?.decimalValue ?? 0} ${unit}`;
