import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { compileCount } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Switch } from '~/ui/components/buttons/Switch';
import { ACTIVE_OPACITY, ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import type { DescriptionListItem } from '~/ui/components/description/detailsBuilder';
import { BoxSingle } from '~/ui/components/form/box-inputs/Box';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = {
  newMortgageLoanDetails: readonly DescriptionListItem[];
  /** From 1. */
  count: number;
  selected: boolean;
  /** Without it the loan is the only one. */
  onSelectLoanPress?: (selected: boolean) => void;
};

/** A proposed loan as it is sent; of several, each can be left out. */
export const TKLoanCalculationBox = ({
  newMortgageLoanDetails,
  count,
  selected,
  onSelectLoanPress,
}: Props) => {
  const { labels } = useLabelProvider<'loanCalculationLabel'>();
  const title = compileCount(labels.loanCalculationLabel, { count: String(count) });
  const dimming = { opacity: selected ? 1 : ACTIVE_OPACITY };
  return (
    <BoxSingle>
      <TouchableOpacity
        // The switch inside does the same for screen readers.
        accessible={false}
        activeOpacity={ACTIVE_OPACITY_SUBTLE}
        disabled={!onSelectLoanPress}
        onPress={() => onSelectLoanPress?.(!selected)}
        style={styles.box}
      >
        <View style={styles.header}>
          <TextPlain text={title} fontSize={14} fontWeight="bold" style={dimming} />
          {onSelectLoanPress && (
            <Switch value={selected} accessibilityLabel={title} onPress={onSelectLoanPress} />
          )}
        </View>
        {newMortgageLoanDetails.map(({ term, detail }) => (
          <TextPlain key={term} text={`${term}: ${detail}`} fontSize={13} style={dimming} />
        ))}
      </TouchableOpacity>
    </BoxSingle>
  );
};

const styles = StyleSheet.create({
  box: { gap: 6, padding: 20 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 32,
  },
});
