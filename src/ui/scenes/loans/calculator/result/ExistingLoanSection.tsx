import { StyleSheet, View } from 'react-native';
import type { ExistingMortgageLoan } from '~/api/types/mortgageLoans';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { TextPlain } from '~/ui/components/text/TextPlain';
import {
  getExistingMortgageLoanCalculationExtraInfo,
  getExistingMortgageLoanCalculationKeyFigures,
  getMortgageLoanCalculationRedemptionCosts,
} from '../existingLoanRows';
import type { TKLoanCalculationLabels } from '../TKLoanCalculationLabels';
import { Section } from './Section';

/** A loan that the customer has, and what it costs to redeem it. */
export const ExistingLoanSection = ({ existingLoan }: { existingLoan: ExistingMortgageLoan }) => {
  const { labels } = useLabelProvider<TKLoanCalculationLabels>(
    SceneType.TK_LOAN_CALCULATION_RESULT,
  );
  const intl = useIntl();
  const loanProduct = existingLoan.keyFigures?.loanProduct;
  const costs = getMortgageLoanCalculationRedemptionCosts(existingLoan, labels, intl);
  return (
    <View style={styles.loan}>
      {loanProduct ? (
        <TextPlain text={loanProduct} fontSize={14} fontWeight="bold" style={styles.name} />
      ) : null}
      <Section details={getExistingMortgageLoanCalculationKeyFigures(existingLoan, labels, intl)} />
      {costs && <Section title={labels.subsectionRedemptionCosts} details={costs} />}
      <Section
        title={labels.subsectionExtraInformation}
        details={getExistingMortgageLoanCalculationExtraInfo(existingLoan, labels, intl)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  loan: { paddingVertical: 10 },
  name: { textAlign: 'center' },
});
