/*
 * Shows the loan's present settlement amount, payment frequency and expiration date under a
 * heading, as the block that `OptionForm` puts below its input. It holds no state: the values come
 * from the `accountLoanDetails` passed in, and labels and formatters come from hooks. Two of those
 * hooks, `useIntl` and `useFrequencyText`, are called inside the JSX, which works because that JSX
 * is returned on each render without a condition.
 */
import { StyleSheet, View } from 'react-native';
import type { LoanAccountDetails } from '~/api/types/loans';
import { SceneType } from '~/content/dataContext/SceneType';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { useSafelyFormatting } from '~/content/formatting/useSafelyFormatting';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { DescriptionItem } from '~/ui/components/description/DescriptionItem';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { useFrequencyText } from '../useFrequencyText';

type LabelKey =
  | 'detailsHeaderTitle'
  | 'detailsSettlementAmount'
  | 'detailsFrequency'
  | 'detailsExpirationDateCurrent';

/** The loan as it is now. */
export const CalculationLoanPlanDetails = ({
  accountLoanDetails,
}: {
  accountLoanDetails: LoanAccountDetails;
}) => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.CALCULATE_LOAN_PLAN);
  const { safelyFormatLongDate } = useSafelyFormatting();
  // Read from `loanInformation`, while `prepareAccountLoanDetails` takes its instalment from
  // `nextRepayment`, so the two amounts need not agree.
  const { amountToPay, expirationDate } = accountLoanDetails.loanInformation;
  return (
    <View style={styles.details}>
      <TextPlain
        text={labels.detailsHeaderTitle}
        fontSize={14}
        fontWeight="bold"
        accessibilityRole="header"
      />
      <DescriptionItem
        termText={labels.detailsSettlementAmount}
        detailText={formatMoney(useIntl(), amountToPay)}
      />
      <DescriptionItem
        termText={labels.detailsFrequency}
        detailText={useFrequencyText(accountLoanDetails)}
      />
      <DescriptionItem
        termText={labels.detailsExpirationDateCurrent}
        detailText={safelyFormatLongDate(expirationDate)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  details: { paddingVertical: 20, paddingHorizontal: 26 },
});
