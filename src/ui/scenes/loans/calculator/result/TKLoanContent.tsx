import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import {
  type ExistingMortgageLoan,
  LoanCalculationCategory,
  type NewMortgageLoan,
} from '~/api/types/mortgageLoans';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { springConfig } from '~/ui/components/animation/springConfig';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { getMortgageLoanCalculationComparisonTarnApp } from '../comparisonRows';
import {
  getMortgageLoanCalculationExtraInformation,
  getMortgageLoanCalculationFees,
  getMortgageLoanCalculationKeyFigures,
  getMortgageLoanCalculationPayment,
} from '../newLoanRows';
import type { TKLoanCalculationLabels } from '../TKLoanCalculationLabels';
import { ColorRow } from './ColorRow';
import { ExistingLoanSection } from './ExistingLoanSection';
import { Section } from './Section';
import { TKVisibiltyButton } from './TKVisibiltyButton';

/** Of the payment rows that only show on demand; what follows them moves without a new layout. */
const HIDDEN_CONTENT_HEIGHT = 120;
const toggleSpring = springConfig({ damping: 50, stiffness: 200 });

type Props = {
  loan: NewMortgageLoan;
  existingLoans: readonly ExistingMortgageLoan[];
  /** Receives where the existing loans begin. */
  existingLoanSectionPosition: SharedValue<number>;
  loanCalculationCategory: LoanCalculationCategory;
};

/** Everything about one proposed loan. */
export const TKLoanContent = ({
  loan,
  existingLoans,
  existingLoanSectionPosition,
  loanCalculationCategory,
}: Props) => {
  const { labels } = useLabelProvider<TKLoanCalculationLabels>(
    SceneType.TK_LOAN_CALCULATION_RESULT,
  );
  const intl = useIntl();
  const { navigateRequest } = useAppNavigation();
  const [isOpen, setIsOpen] = useState(false);
  const progress = useSharedValue(0);
  const hasExistingLoans = loanCalculationCategory !== LoanCalculationCategory.SUPPLEMENTARY;

  const toggle = () => {
    setIsOpen(!isOpen);
    progress.set(withSpring(isOpen ? 0 : 1, toggleSpring));
  };
  const hiddenRows = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0.6, 1], [0, 1], Extrapolation.CLAMP),
    transform: [{ translateY: -(HIDDEN_CONTENT_HEIGHT + 20) * (1 - progress.get()) }],
  }));
  const following = useAnimatedStyle(() => ({
    transform: [{ translateY: -HIDDEN_CONTENT_HEIGHT * (1 - progress.get()) }],
  }));

  const [firstPayment, ...otherPayments] = getMortgageLoanCalculationPayment(loan, labels, intl);
  const comparison = getMortgageLoanCalculationComparisonTarnApp(loan, labels, intl);
  const openTerms = () =>
    navigateRequest(
      MutedSceneProcedures.tkTermsConditionsScene({
        infoMessageSections: loan.infoMessageSections,
        sceneTitle: loan.keyFigures?.loanProduct,
      }),
    );
  return (
    <View>
      <ButtonShy type="action" autoHeight title={labels.terms} onPress={openTerms} />
      {hasExistingLoans && (
        <View style={styles.block}>
          <TextPlain
            text={labels.subsectionComparison}
            fontSize={14}
            fontWeight="bold"
            accessibilityRole="header"
          />
          {comparison.map((row, index) => (
            <ColorRow key={row.term} {...row} withBorder={index < comparison.length - 1} />
          ))}
        </View>
      )}
      <View style={styles.block}>
        <TextBrand text={labels.sectionTitleNewLoan} fontSizeName="rabbit" />
        <Section title={labels.subsectionPayment} details={firstPayment ? [firstPayment] : []} />
        <View style={styles.clip}>
          <Animated.View {...useHiddenLayer(!isOpen)} style={[styles.hiddenRows, hiddenRows]}>
            <Section details={otherPayments} />
          </Animated.View>
        </View>
      </View>
      <Animated.View style={following}>
        <TKVisibiltyButton
          toggleMoreLabel={labels.showMoreButton}
          toggleLessLabel={labels.showLessButton}
          showMoreContent={isOpen}
          onPress={toggle}
        />
        <View style={styles.block}>
          <Section
            title={labels.subsectionKeyFigures}
            details={getMortgageLoanCalculationKeyFigures(loan, labels, intl)}
          />
          <Section
            title={labels.subsectionFees}
            details={getMortgageLoanCalculationFees(loan, labels, intl)}
          />
          <Section
            title={labels.subsectionExtraInformation}
            details={getMortgageLoanCalculationExtraInformation(loan, labels, intl)}
          />
        </View>
      </Animated.View>
      {hasExistingLoans && (
        <Animated.View
          onLayout={({ nativeEvent }) => existingLoanSectionPosition.set(nativeEvent.layout.y)}
          style={[
            styles.block,
            styles.existingLoans,
            { backgroundColor: colorScheme.staticColors.white.color },
            following,
          ]}
        >
          <TextBrand text={labels.sectionTitleExistingLoan} fontSizeName="rabbit" />
          {existingLoans.map((existingLoan, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: existing loans have no ids here
            <ExistingLoanSection key={index} existingLoan={existingLoan} />
          ))}
        </Animated.View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { paddingTop: 20, paddingHorizontal: 30 },
  clip: { height: HIDDEN_CONTENT_HEIGHT, overflow: 'hidden' },
  hiddenRows: { height: HIDDEN_CONTENT_HEIGHT, marginTop: -14 },
  existingLoans: { paddingVertical: 30 },
});
