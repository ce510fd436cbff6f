import { StyleSheet, View } from 'react-native';
import type { NewMortgageLoan } from '~/api/types/mortgageLoans';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ListBoxBackground } from '~/ui/components/list-boxes/ListBoxBackground';
import { ListBoxTouch } from '~/ui/components/list-boxes/ListBoxTouch';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { useTKDurationYearFormatter } from '../tkDurationYears';

type Props = {
  loan: NewMortgageLoan;
  /** Without it the loan is the one that was chosen before. */
  onPress?: () => void;
};

/** One of the loans to compare with. */
export const LoanOption = ({ loan, onPress }: Props) => {
  const { labels } = useLabelProvider<'tenorPeriod' | 'interestOnlyPeriod'>(
    SceneType.TK_LOAN_CALCULATION_RESULT,
  );
  const formatYears = useTKDurationYearFormatter();
  const content = (
    <View style={styles.content}>
      <TextPlain
        text={loan.keyFigures?.loanProduct}
        fontSize={14}
        fontWeight="bold"
        accessibilityRole={undefined}
      />
      <View style={styles.periods}>
        <View>
          <TextPlain text={labels.tenorPeriod} fontSize={13} accessibilityRole={undefined} />
          <TextPlain
            text={formatYears(loan.tenorPeriod)}
            fontSize={13}
            fontWeight="bold"
            accessibilityRole={undefined}
          />
        </View>
        <View style={styles.right}>
          <TextPlain text={labels.interestOnlyPeriod} fontSize={13} accessibilityRole={undefined} />
          <TextPlain
            text={formatYears(loan.interestOnlyPeriod)}
            fontSize={13}
            fontWeight="bold"
            accessibilityRole={undefined}
          />
        </View>
      </View>
    </View>
  );
  return onPress ? (
    <ListBoxTouch onPress={onPress}>{content}</ListBoxTouch>
  ) : (
    <ListBoxBackground outline style={styles.outline}>
      {content}
    </ListBoxBackground>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'center', gap: 10, paddingHorizontal: 20 },
  periods: { flexDirection: 'row', justifyContent: 'space-between' },
  right: { alignItems: 'flex-end' },
  outline: { borderWidth: 1 },
});
