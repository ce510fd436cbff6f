import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { LoanCalculationCategory } from '~/api/types/mortgageLoans';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { SceneFooter } from '~/ui/components/scene/SceneFooter';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { CompareResultPayload } from '../calculatorPayloads';
import { getMortgageLoanCalculationComparisonTarnApp } from '../comparisonRows';
import {
  getMortgageLoanCalculationExtraInformation,
  getMortgageLoanCalculationFees,
  getMortgageLoanCalculationKeyFigures,
  getMortgageLoanCalculationPayment,
} from '../newLoanRows';
import { ExistingLoanSection } from '../result/ExistingLoanSection';
import { isStickyHeaderShown, TK_STICKY_HEADER_MULTIPLE_LOAN_HEIGHT } from '../result/stickyHeader';
import { TKStickyHeader } from '../result/TKStickyHeader';
import type { TKLoanCalculationLabels } from '../TKLoanCalculationLabels';
import { useCalculatorCloser } from '../TKPrepareCalculationHeaderCloser';
import {
  ComparisonRows,
  getColumnColors,
  LoanComparisonSectionColorData,
  LoanComparisonSubsectionPayment,
} from './ComparisonRows';
import { LoanComparisonHeader } from './LoanComparisonHeader';
import { useComparedLoans } from './useComparedLoans';

const LOAN_HEADER_HEIGHT = 140;

const TKCompareResult = ({ route }: SceneProps<CompareResultPayload>) => {
  const payload = assertExists(route.params.payload);
  const { existingLoans, loanCalculationCategory, loanRealProperties } = payload;
  const { loans, chooseOther, update } = useComparedLoans(payload);
  const [showsAllPayments, setShowsAllPayments] = useState(false);
  const { labels } = useLabelProvider<TKLoanCalculationLabels>(
    SceneType.TK_LOAN_CALCULATION_RESULT,
  );
  const intl = useIntl();
  const { navigateRequest } = useAppNavigation();
  useCalculatorCloser(true);

  const hasExistingLoans = loanCalculationCategory !== LoanCalculationCategory.SUPPLEMENTARY;
  const existingLoanSectionPosition = useSharedValue(0);
  const showStickyHeader = useSharedValue(false);
  const followScroll = useAnimatedScrollHandler((event) => {
    const end =
      existingLoanSectionPosition.get() +
      LOAN_HEADER_HEIGHT -
      TK_STICKY_HEADER_MULTIPLE_LOAN_HEIGHT;
    showStickyHeader.set(
      isStickyHeaderShown(
        showStickyHeader.get(),
        event.contentOffset.y,
        hasExistingLoans ? end : undefined,
      ),
    );
  });

  const share = () =>
    navigateRequest(
      MutedSceneProcedures.tkShareLoanCalculationScene({
        newMortgageLoanList: loans,
        existingMortgageLoanList: existingLoans,
        loanCalculationCategory,
        loanRealProperties,
      }),
    );
  return (
    <SceneBackground navHeaderTop edges={['top']}>
      <View style={styles.content}>
        <Animated.ScrollView
          onScroll={followScroll}
          scrollEventThrottle={16}
          contentContainerStyle={styles.page}
        >
          <View style={styles.heads}>
            {([0, 1] as const).map((column) => (
              <LoanComparisonHeader
                key={column}
                loan={loans[column]}
                backgroundColor={getColumnColors()[column] ?? ''}
                changeSelectedLoanHandler={() => chooseOther(column)}
                editLoanHandler={() => update(column)}
              />
            ))}
          </View>
          {hasExistingLoans && (
            <ComparisonRows
              title={labels.subsectionComparison}
              rows={loans.map((loan) =>
                getMortgageLoanCalculationComparisonTarnApp(loan, labels, intl),
              )}
              renderColumn={(details) => <LoanComparisonSectionColorData details={details} />}
            />
          )}
          <ComparisonRows
            title={labels.subsectionPayment}
            rows={loans.map((loan) => getMortgageLoanCalculationPayment(loan, labels, intl))}
            renderColumn={(details) => (
              <LoanComparisonSubsectionPayment
                details={details}
                showMoreContent={showsAllPayments}
                toggleMoreVisibility={() => setShowsAllPayments(!showsAllPayments)}
              />
            )}
          />
          <ComparisonRows
            title={labels.subsectionKeyFigures}
            rows={loans.map((loan) => getMortgageLoanCalculationKeyFigures(loan, labels, intl))}
          />
          <ComparisonRows
            title={labels.subsectionFees}
            rows={loans.map((loan) => getMortgageLoanCalculationFees(loan, labels, intl))}
          />
          <ComparisonRows
            title={labels.subsectionExtraInformation}
            rows={loans.map((loan) =>
              getMortgageLoanCalculationExtraInformation(loan, labels, intl),
            )}
          />
          {hasExistingLoans && (
            <View
              onLayout={({ nativeEvent }) => existingLoanSectionPosition.set(nativeEvent.layout.y)}
              style={[
                styles.existingLoans,
                { backgroundColor: colorScheme.staticColors.white.color },
              ]}
            >
              <TextBrand text={labels.sectionTitleExistingLoan} fontSizeName="rabbit" />
              {existingLoans.map((existingLoan, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: existing loans have no ids here
                <ExistingLoanSection key={index} existingLoan={existingLoan} />
              ))}
            </View>
          )}
        </Animated.ScrollView>
        <TKStickyHeader showHeader={showStickyHeader} loans={loans} />
      </View>
      <SceneFooter>
        <ButtonPlain title={labels.shareLoanButton} type="action" elevated onPress={share} />
      </SceneFooter>
    </SceneBackground>
  );
};

/** Two proposed loans side by side. */
export const TKCompareResultScene = sceneConnect(TKCompareResult, {
  sceneType: SceneType.TK_COMPARE_RESULT,
});

const styles = StyleSheet.create({
  content: { flex: 1, overflow: 'hidden' },
  page: { paddingBottom: 100 },
  heads: { flexDirection: 'row' },
  existingLoans: { marginTop: 30, paddingVertical: 30, paddingHorizontal: 30 },
});
