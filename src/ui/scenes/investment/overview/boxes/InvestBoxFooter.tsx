import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { MarketValueAndBalance } from '~/ui/scenes/investment/shared/MarketValueAndBalance';
import { INVEST_BOX_FOOTER_HEIGHT } from './useInvestBoxLayout';

/** What a box is worth, and the money beside it. */
export const InvestBoxFooter = (amounts: ComponentProps<typeof MarketValueAndBalance>) => (
  <View style={[styles.footer, { borderColor: colorScheme.commonColors.investment.fg.shade2 }]}>
    <MarketValueAndBalance {...amounts} />
  </View>
);

const styles = StyleSheet.create({
  footer: {
    height: INVEST_BOX_FOOTER_HEIGHT,
    borderTopWidth: 1,
    paddingHorizontal: 20,
    justifyContent: 'center',
  },
});
