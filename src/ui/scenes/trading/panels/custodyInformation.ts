import type { TradeInformation } from '~/api/types/custody';
import { formatWithCurrencyCode } from '~/content/formatting/formatCurrency';
import { useIntl } from '~/content/formatting/useIntl';
import { useFormatQuantity } from '~/ui/scenes/investment/shared/useFormatQuantity';

/** What a custody account holds of the security, and can still spend. */
export const useCustodyInformationFormatter = (custody: TradeInformation | undefined) => {
  const { formatCurrency } = useIntl();
  const formatQuantity = useFormatQuantity();
  if (!custody) {
    return undefined;
  }
  const { availableBalance } = custody;
  return {
    quantityFormatted: formatQuantity(custody.quantity),
    availableBalanceFormatted: availableBalance
      ? formatCurrency(
          availableBalance.amount,
          availableBalance.currencyCode,
          formatWithCurrencyCode(availableBalance.currencyCode),
        )
      : '',
  };
};
