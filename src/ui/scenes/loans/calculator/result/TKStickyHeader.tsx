import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, withSpring } from 'react-native-reanimated';
import type { NewMortgageLoan } from '~/api/types/mortgageLoans';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { springConfig } from '~/ui/components/animation/springConfig';
import { TextLabel } from '~/ui/components/form/text-input/TextLabel';
import { cardShadow } from '~/ui/components/scene/BoxBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useTKDurationYearFormatter } from '../tkDurationYears';
import {
  TK_STICKY_HEADER_MULTIPLE_LOAN_HEIGHT,
  TK_STICKY_HEADER_SINGLE_LOAN_HEIGHT,
} from './stickyHeader';

const spring = springConfig({ damping: 100, stiffness: 300 });

const Line = ({ term, description }: { term: string; description: string }) => (
  <View style={styles.line}>
    <TextLabel text={term} />
    <TextPlain text={description} fontSize={13} fontWeight="bold" numberOfLines={1} />
  </View>
);

type LoanProps = { loan: NewMortgageLoan; backgroundColor: string; isAlone: boolean };

const LoanSummary = ({ loan, backgroundColor, isAlone }: LoanProps) => {
  const { labels } = useLabelProvider<'tenorPeriod' | 'interestOnlyPeriod'>(
    SceneType.TK_LOAN_CALCULATION_RESULT,
  );
  const formatYears = useTKDurationYearFormatter();
  return (
    <View style={[styles.loan, { backgroundColor }]}>
      <TextPlain
        text={loan.keyFigures?.loanProduct}
        fontSize={14}
        fontWeight="bold"
        numberOfLines={1}
        style={styles.product}
      />
      <View style={isAlone ? styles.row : styles.column}>
        <Line term={labels.tenorPeriod} description={formatYears(loan.tenorPeriod)} />
        <Line term={labels.interestOnlyPeriod} description={formatYears(loan.interestOnlyPeriod)} />
      </View>
    </View>
  );
};

type Props = {
  showHeader: SharedValue<boolean>;
  /** One, or two side by side. */
  loans: readonly NewMortgageLoan[];
};

/** Reminds of the loans shown once their heads have scrolled away. */
export const TKStickyHeader = ({ showHeader, loans }: Props) => {
  const isAlone = loans.length === 1;
  const height = isAlone
    ? TK_STICKY_HEADER_SINGLE_LOAN_HEIGHT
    : TK_STICKY_HEADER_MULTIPLE_LOAN_HEIGHT;
  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: withSpring(showHeader.get() ? 0 : -(height + 20), spring) }],
  }));
  const { mute1, mute2 } = colorScheme.mutedColors;
  return (
    <Animated.View aria-hidden style={[styles.header, cardShadow, { height }, place]}>
      {loans.slice(0, 2).map((loan, index) => (
        <LoanSummary
          // biome-ignore lint/suspicious/noArrayIndexKey: a loan may be compared with itself
          key={index}
          loan={loan}
          isAlone={isAlone}
          backgroundColor={(index === 0 ? mute1 : mute2).bg.color}
        />
      ))}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    pointerEvents: 'none',
  },
  loan: { flex: 1, justifyContent: 'center', gap: 8, paddingHorizontal: 14 },
  product: { textAlign: 'center' },
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
  column: { gap: 4 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
});
