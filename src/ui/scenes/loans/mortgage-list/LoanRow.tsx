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
import { getVerdict, type ListLabelKey } from '../loan-surveillance/surveillanceVerdicts';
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
  const chip = loanSurveillance && getVerdict(loanSurveillance.categoryEvaluation)?.chip;
  const rate = interestRate && intl.formatPercentage(interestRate);
  const debt = outstandingAmount && formatMoney(intl, outstandingAmount);

  return (
    <View
      style={[
        styles.row,
        withBorder && [styles.border, { borderColor: colorScheme.foregroundColors.dark.shade1 }],
      ]}
    >
      <TouchableOpacity
        accessibilityRole="button"
        // The texts stand line by line, and "outstanding" would be read out before the rate.
        accessibilityLabel={[
          chip && labels[chip.label],
          loanType,
          rate,
          debt && `${outstandingAmountLabel} ${debt}`,
        ]
          .filter(Boolean)
          .join(', ')}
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
          <View style={styles.line}>
            <TextPlain
              text={loanType}
              fontSize={14}
              fontWeight="bold"
              numberOfLines={1}
              style={styles.left}
            />
            {debt && <TextPlain text={outstandingAmountLabel} fontSize={13} />}
          </View>
          <View style={styles.line}>
            <TextPlain text={rate} fontSize={13} style={styles.left} />
            {debt && <TextPlain text={debt} fontSize={14} fontWeight="bold" />}
          </View>
        </View>
      </TouchableOpacity>
      <IconN80Button
        name="threeDotsVertical"
        accessibilityLabel={[generalLabels.contextMenuHeader, loanType].filter(Boolean).join(', ')}
        onPress={() => onContextMenuPress({ loanData, address })}
        style={styles.menu}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 20 },
  menu: { marginRight: -20 },
  border: { borderBottomWidth: 1 },
  loan: { flex: 1 },
  lines: { gap: 4, paddingVertical: 20 },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 10 },
  left: { flex: 1 },
});
