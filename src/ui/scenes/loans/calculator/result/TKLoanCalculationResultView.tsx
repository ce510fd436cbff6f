import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { LoanCalculationCategory } from '~/api/types/mortgageLoans';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { compileCount } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { springConfig } from '~/ui/components/animation/springConfig';
import { BESIDE_ANOTHER, ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { SceneFooter } from '~/ui/components/scene/SceneFooter';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { CalculatorResultPayload } from '../calculatorPayloads';
import type { TKLoanCalculationLabels } from '../TKLoanCalculationLabels';
import { isStickyHeaderShown, TK_STICKY_HEADER_SINGLE_LOAN_HEIGHT } from './stickyHeader';
import { TKContentContainer } from './TKContentContainer';
import { TKLoanCarousel } from './TKLoanCarousel';
import { TKStickyHeader } from './TKStickyHeader';

const CAROUSEL_SECTION_HEIGHT = 440;
const hidingSpring = springConfig({ damping: 200 });

/** The loans that the lender proposes, and what the customer can do with them. */
export const TKLoanCalculationResultView = ({
  calculateMortgageLoanResponse,
  loanCalculationCategory,
  loanRealProperties,
}: CalculatorResultPayload) => {
  const { existingLoans = [] } = calculateMortgageLoanResponse;
  const { labels } = useLabelProvider<TKLoanCalculationLabels>(
    SceneType.TK_LOAN_CALCULATION_RESULT,
  );
  const { navigateRequest } = useAppNavigation();
  const [newLoans, setNewLoans] = useState(calculateMortgageLoanResponse.newLoans);
  const [selectedIndex, setSelectedIndex] = useState(0);
  const selectedLoan = assertExists(newLoans[selectedIndex], 'Expected loan to be available');

  const carouselScrollValue = useSharedValue(0);
  const scrollPosition = useSharedValue(0);
  const existingLoanSectionPosition = useSharedValue(0);
  const showHeader = useSharedValue(false);
  const hasExistingLoans = loanCalculationCategory !== LoanCalculationCategory.SUPPLEMENTARY;
  const followScroll = useAnimatedScrollHandler((event) => {
    const { y } = event.contentOffset;
    scrollPosition.set(y);
    const end =
      existingLoanSectionPosition.get() +
      CAROUSEL_SECTION_HEIGHT -
      TK_STICKY_HEADER_SINGLE_LOAN_HEIGHT;
    showHeader.set(isStickyHeaderShown(showHeader.get(), y, hasExistingLoans ? end : undefined));
  });

  const carouselSection = useAnimatedStyle(() => {
    const isHidden = showHeader.get();
    return {
      opacity: withTiming(isHidden ? 0 : 1, { duration: 400 }),
      transform: [{ translateY: withSpring(isHidden ? -20 : 0, hidingSpring) }],
    };
  });
  // The carousel scrolls a little slower than the page, and its title stays behind.
  const carousel = useAnimatedStyle(() => ({
    transform: [{ translateY: -0.1 * scrollPosition.get() }],
  }));
  const title = useAnimatedStyle(() => ({
    opacity: interpolate(scrollPosition.get(), [50, 100], [1, 0], Extrapolation.CLAMP),
    transform: [{ translateY: 0.3 * scrollPosition.get() }],
  }));

  const compare = () =>
    navigateRequest(
      MutedSceneProcedures.tkCompareSelectLoansScene({
        selectedLoan,
        comparableLoans: newLoans.filter(
          ({ calculationId }) => calculationId !== selectedLoan.calculationId,
        ),
        onComplete: (loansToCompare) =>
          navigateRequest(
            SceneProcedures.tkCompareResultScene(
              {
                loansToCompare,
                existingLoans,
                newLoans,
                loanCalculationCategory,
                loanRealProperties,
              },
              labels.compareLoanSceneTitle,
            ),
          ),
      }),
    );
  const share = () =>
    navigateRequest(
      MutedSceneProcedures.tkShareLoanCalculationScene({
        newMortgageLoanList: [selectedLoan],
        existingMortgageLoanList: existingLoans,
        loanCalculationCategory,
        loanRealProperties,
      }),
    );
  const updateLoan = (index: number) =>
    navigateRequest(
      MutedSceneProcedures.tkLoanCalculationUpdateScene({
        loan: assertExists(newLoans[index], 'Expected loan to be available'),
        onComplete: (loan) =>
          setNewLoans((loans) => loans.map((other, place) => (place === index ? loan : other))),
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
          <Animated.View style={[styles.carouselSection, carouselSection]}>
            <Animated.View style={carousel}>
              <Animated.View style={[styles.title, title]}>
                <TextBrand text={labels.suggestedLoanTitle} fontSizeName="cat" />
                <TextPlain
                  text={compileCount(labels.suggestedLoanSubtitle, {
                    count: String(newLoans.length),
                  })}
                  fontSize={13}
                />
              </Animated.View>
              <TKLoanCarousel
                data={newLoans}
                onSelectedChange={setSelectedIndex}
                onLoanUpdateButtonPress={updateLoan}
                scrollValue={carouselScrollValue}
              />
            </Animated.View>
          </Animated.View>
          <TKContentContainer
            newLoans={newLoans}
            existingLoans={existingLoans}
            selectedIndex={selectedIndex}
            carouselScrollValue={carouselScrollValue}
            existingLoanSectionPosition={existingLoanSectionPosition}
            loanCalculationCategory={loanCalculationCategory}
          />
        </Animated.ScrollView>
        <TKStickyHeader showHeader={showHeader} loans={[selectedLoan]} />
      </View>
      <SceneFooter style={styles.footer}>
        <ButtonPlain
          title={labels.compareLoanSceneTitle}
          type="light"
          elevated
          padding={BESIDE_ANOTHER}
          onPress={compare}
          style={styles.button}
        />
        <ButtonPlain
          title={labels.shareLoanButton}
          type="action"
          elevated
          padding={BESIDE_ANOTHER}
          onPress={share}
          style={styles.button}
        />
      </SceneFooter>
    </SceneBackground>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, overflow: 'hidden' },
  page: { paddingBottom: 100 },
  carouselSection: { height: CAROUSEL_SECTION_HEIGHT },
  title: { alignItems: 'center', gap: 4, paddingTop: 24, paddingBottom: 10 },
  footer: { gap: 20 },
  button: { flex: 1 },
});
