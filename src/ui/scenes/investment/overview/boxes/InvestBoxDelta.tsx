import { StyleSheet, View } from 'react-native';
import type { DecimalDescription } from '~/api/types/money';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { NO_PRICE } from '~/ui/scenes/investment/shared/PriceWithChange';

/** How much a box has gained or lost today. */
export const InvestBoxDelta = ({ percentage }: { percentage?: DecimalDescription }) => {
  const { labels } = useLabelProvider<'custodyAccountChangeLabel'>();
  const { formatPercentage } = useIntl();
  const { color } = colorScheme.commonColors.investment.fg;
  return (
    <View style={styles.delta}>
      <TextPlain text={labels.custodyAccountChangeLabel} fontSize={13} color={color} />
      <View>
        <TextBrand
          text={percentage ? formatPercentage(percentage, false) : NO_PRICE}
          fontSizeName="bear"
          color={color}
        />
        {percentage && <TextPlain text="%" color={color} style={styles.unit} />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  delta: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  unit: { position: 'absolute', left: '100%', top: 26, marginLeft: 5 },
});
