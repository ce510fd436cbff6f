import type { AmountWithCurrency } from '~/api/types/money';
import { useIntl } from '~/content/formatting/useIntl';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { LabelValueUnitRow } from '~/ui/scenes/investment/shared/LabelValueUnitRow';

type Props = { label: string; amountWithCurrency?: AmountWithCurrency };

/** Without an amount there is no row. */
export const LabelCurrencyUnitRow = ({ label, amountWithCurrency }: Props) => {
  const { formatCurrency } = useIntl();
  return (
    amountWithCurrency && (
      <LabelValueUnitRow
        label={label}
        value={formatCurrency(amountWithCurrency.amount, amountWithCurrency.currencyCode)}
        unit={amountWithCurrency.currencyCode}
        color={colorScheme.mutedColors.mute1.fg.color}
      />
    )
  );
};
