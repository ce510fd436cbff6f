import type { TradeInformation } from '~/api/types/custody';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { formatQuantity } from '~/ui/scenes/investment/shared/formatQuantity';

/** What a custody account holds of the security, and can still spend. */
export const useCustodyInformationFormatter = (custody: TradeInformation | undefined) => {
  const intl = useIntl();
  if (!custody) {
    return undefined;
  }
  return {
    quantityFormatted: formatQuantity(custody.quantity),
    availableBalanceFormatted: formatMoney(intl, custody.availableBalance),
  };
};
