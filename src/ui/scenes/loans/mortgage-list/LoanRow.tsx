import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { ListLabelKey } from '../loan-surveillance/surveillanceVerdicts';
import { TKSurveillanceLabel } from '../loan-surveillance/TKSurveillanceLabel';
import { isPrepareLoansListDataPropsZodarIvorev, type LoanListItem } from './LoanListItem';
import { useLoanContextMenu } from './useLoanContextMenu';

type Props = { loan: LoanListItem; address?: string; withBorder: boolean };

/** One loan in the list; it opens the loan's details. */
export const LoanRow = ({ loan, address, withBorder }: Props) => {
  const { labels, generalLabels } = useLabelProvider<ListLabelKey>(SceneType.FINANCIAL_OVERVIEW);
  const intl = useIntl();
  const hasCalculator = useSitecoreFeatureFlag(SitecoreFeatureFlagName.TK_LOAN_CALCULATION);
  const { navigateRequest } = useAppNavigation();
  const { onContextMenuPress } = useLoanContextMenu();
  const { loanType, interestRate, outstandingAmount, outstandingAmountLabel, loanData } = loan;
  const loanSurveillance =
    hasCalculator && isPrepareLoansListDataPropsZodarIvorev(loan)
      ? loan.loanData.loanSurveillance
      : undefined;

  return (
    <View style={[styles.row, withBorder && styles.border]}>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={ACTIVE_OPACITY_SUBTLE}
        onPress={() =>
          navigateRequest(
            MutedSceneProcedures.mortgageDetailsScene({ loanData, address, loanSurveillance }),
          )
        }
        style={styles.loan}
      >
        {loanSurveillance && (
          <TKSurveillanceLabel
            loanSurveillance={loanSurveillance}
            financialOverviewLabels={labels}
          />
        )}
        <View style={styles.lines}>
          <View style={styles.name}>
            <TextPlain text={loanType} fontSize={14} fontWeight="bold" numberOfLines={1} />
            {interestRate && <TextPlain text={intl.formatPercentage(interestRate)} fontSize={13} />}
          </View>
          {outstandingAmount && (
            <View style={styles.debt}>
              <TextPlain text={outstandingAmountLabel} fontSize={13} />
              <TextPlain
                text={formatMoney(intl, outstandingAmount)}
                fontSize={14}
                fontWeight="bold"
              />
            </View>
          )}
        </View>
      </TouchableOpacity>
      <IconN80Button
        name="threeDotsVertical"
        accessibilityLabel={`${generalLabels.contextMenuHeader}, ${loanType}`}
        onPress={() => onContextMenuPress({ loanData, address })}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginLeft: 20 },
  border: { borderBottomWidth: 1, borderColor: colorScheme.foregroundColors.dark.shade1 },
  loan: { flex: 1 },
  lines: { flexDirection: 'row', gap: 10, paddingVertical: 20 },
  name: { flex: 1, gap: 4 },
  debt: { alignItems: 'flex-end', gap: 4 },
});
