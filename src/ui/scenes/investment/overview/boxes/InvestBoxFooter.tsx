import { StyleSheet, View } from 'react-native';
import type { AmountWithCurrency } from '~/api/types/money';
import { useSafelyFormatting } from '~/content/formatting/useSafelyFormatting';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { LabelValueUnitRow } from '~/ui/scenes/investment/shared/LabelValueUnitRow';
import { INVEST_BOX_FOOTER_HEIGHT } from './useInvestBoxLayout';

type Props = { marketValue?: AmountWithCurrency; balance?: Partial<AmountWithCurrency> };

/** What a box is worth, and the money beside it. */
export const InvestBoxFooter = ({ marketValue, balance }: Props) => {
  const { labels } = useLabelProvider<
    'custodyAccountMarketValueLabel' | 'custodyAccountBalanceValueLabel'
  >();
  const { safelyFormatCurrency } = useSafelyFormatting();
  const { color, shade2 } = colorScheme.commonColors.investment.fg;
  return (
    <View style={[styles.footer, { borderColor: shade2 }]}>
      <LabelValueUnitRow
        label={labels.custodyAccountMarketValueLabel}
        value={safelyFormatCurrency(marketValue?.amount, marketValue?.currencyCode)}
        unit={marketValue?.currencyCode}
        color={color}
      />
      <LabelValueUnitRow
        label={labels.custodyAccountBalanceValueLabel}
        value={safelyFormatCurrency(balance?.amount, balance?.currencyCode)}
        unit={balance?.currencyCode}
        color={color}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  footer: {
    height: INVEST_BOX_FOOTER_HEIGHT,
    borderTopWidth: 1,
    paddingHorizontal: 20,
    justifyContent: 'center',
  },
});
