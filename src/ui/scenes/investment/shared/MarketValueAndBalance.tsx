import type { AmountWithCurrency } from '~/api/types/money';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { LabelValueUnitRow } from './LabelValueUnitRow';

type Props = { marketValue?: AmountWithCurrency; balance?: Partial<AmountWithCurrency> };

/** What investments are worth, and the money beside them. */
export const MarketValueAndBalance = ({ marketValue, balance }: Props) => {
  const { labels } = useLabelProvider<
    'custodyAccountMarketValueLabel' | 'custodyAccountBalanceValueLabel'
  >(SceneType.INVESTMENT_OVERVIEW);
  const { formatCurrency } = useIntl();
  const { color } = colorScheme.commonColors.investment.fg;
  return (
    <>
      <LabelValueUnitRow
        label={labels.custodyAccountMarketValueLabel}
        value={formatCurrency(marketValue?.amount, marketValue?.currencyCode)}
        unit={marketValue?.currencyCode}
        color={color}
      />
      <LabelValueUnitRow
        label={labels.custodyAccountBalanceValueLabel}
        value={formatCurrency(balance?.amount, balance?.currencyCode)}
        unit={balance?.currencyCode}
        color={color}
      />
    </>
  );
};
