import { StyleSheet, View } from 'react-native';
import type { LoanSurveillance } from '~/api/types/mortgageLoans';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { getTKColorPair } from '../getTKColorPair';
import { getVerdict, type ListLabelKey } from './surveillanceVerdicts';

type Props = {
  loanSurveillance: LoanSurveillance;
  financialOverviewLabels: Readonly<Record<ListLabelKey, string>>;
};

/** Marks a loan that another one may replace with profit. */
export const TKSurveillanceLabel = ({ loanSurveillance, financialOverviewLabels }: Props) => {
  const chip = getVerdict(loanSurveillance.categoryEvaluation)?.chip;
  if (!chip) {
    return null;
  }
  const { backgroundColor, textColor } = getTKColorPair(chip.color);
  return (
    <View style={[styles.chip, { backgroundColor }]}>
      <Icon80 name="eye" color={textColor} />
      <TextPlain
        text={financialOverviewLabels[chip.label]}
        fontSize={13}
        fontWeight="bold"
        color={textColor}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    height: 26,
    marginTop: 20,
    paddingLeft: 4,
    paddingRight: 8,
    borderRadius: 4,
  },
});
