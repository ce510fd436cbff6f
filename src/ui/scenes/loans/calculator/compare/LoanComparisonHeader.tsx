import { StyleSheet, View } from 'react-native';
import type { NewMortgageLoan } from '~/api/types/mortgageLoans';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { Ruler } from '~/ui/components/scene/Ruler';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { ZodarivorevLogo } from '../../LenderLogos';
import type { TKLoanCalculationLabels } from '../TKLoanCalculationLabels';
import { useTKDurationYearFormatter } from '../tkDurationYears';

type Props = {
  loan: NewMortgageLoan;
  backgroundColor: string;
  changeSelectedLoanHandler: () => void;
  editLoanHandler: () => void;
};

/** The head of one of two loans side by side. */
export const LoanComparisonHeader = ({
  loan,
  backgroundColor,
  changeSelectedLoanHandler,
  editLoanHandler,
}: Props) => {
  const { labels } = useLabelProvider<TKLoanCalculationLabels>(
    SceneType.TK_LOAN_CALCULATION_RESULT,
  );
  const formatYears = useTKDurationYearFormatter();
  const { navigateRequest } = useAppNavigation();
  const openTerms = () =>
    navigateRequest(
      MutedSceneProcedures.tkTermsConditionsScene({
        infoMessageSections: loan.infoMessageSections,
        sceneTitle: loan.keyFigures?.loanProduct,
      }),
    );
  const periods = [
    [labels.tenorPeriod, loan.tenorPeriod],
    [labels.interestOnlyPeriod, loan.interestOnlyPeriod],
  ] as const;
  return (
    <View style={styles.column}>
      <View style={[styles.loan, { backgroundColor }]}>
        <View style={styles.logo}>
          <ZodarivorevLogo />
        </View>
        <View style={styles.product}>
          <TextPlain
            text={loan.keyFigures?.loanProduct}
            fontSize={18}
            fontWeight="black"
            style={styles.centered}
          />
        </View>
        <ButtonPlain
          title={labels.chooseOtherLoanButton}
          type="light"
          size="small"
          onPress={changeSelectedLoanHandler}
          style={styles.button}
        />
        <Ruler />
        {periods.map(([label, period]) => (
          <View key={label} style={styles.period}>
            <TextPlain text={label} fontSize={13} style={styles.label} />
            <TextPlain text={formatYears(period)} fontSize={13} fontWeight="bold" />
          </View>
        ))}
        <ButtonPlain
          title={labels.updateLoanButton}
          type="light"
          size="small"
          onPress={editLoanHandler}
          style={styles.button}
        />
      </View>
      <ButtonShy type="action" autoHeight title={labels.terms} onPress={openTerms} />
    </View>
  );
};

const styles = StyleSheet.create({
  column: { flex: 1, gap: 14 },
  loan: { flexGrow: 1, gap: 14, paddingVertical: 20, paddingHorizontal: 12 },
  logo: { alignItems: 'center' },
  product: { height: 80, justifyContent: 'center' },
  centered: { textAlign: 'center' },
  button: { alignSelf: 'center' },
  period: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  label: { flexShrink: 1 },
});
