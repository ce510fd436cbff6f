import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { SceneFooterButton } from '~/ui/components/buttons/SceneFooterButton';
import { useSelectScene } from '~/ui/components/form/select-input/useSelectScene';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { OverscrollGround } from '~/ui/components/scroll/OverscrollGround';
import { Txt } from '~/ui/components/text/Txt';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { InfoText } from '../calculation/InfoText';
import type { CalculateLoanPlanResultPayload } from '../LoanAccountPayloads';
import { useFrequencyText } from '../useFrequencyText';
import { Column, PlanColumns } from './PlanColumns';
import {
  getInstallmentLabel,
  getSelectedPlanAmount,
  type InstallmentLabels,
  PlanAmountType,
} from './planAmounts';

type Labels = InstallmentLabels &
  Record<
    | 'infoTextTitle'
    | 'infoTextBody'
    | 'comparisonHeaderCurrent'
    | 'comparisonHeaderSimulated'
    | 'settlementAmountCurrent'
    | 'frequencyCurrent'
    | 'totalInterestAmountCurrent'
    | 'expirationDateCurrent'
    | 'settlementAmountSimulated'
    | 'frequencySimulated'
    | 'totalInterestAmountSimulated'
    | 'expirationDateSimulated'
    | 'filterSceneTitle'
    | 'buttonRecalculate',
    string
  >;

const CalculateLoanPlanResult = ({ route }: SceneProps<CalculateLoanPlanResultPayload>) => {
  const {
    coreLoanPaymentPlanResponse: current,
    calculatedPaymentPlanResponse: simulated,
    accountLoanDetails,
  } = assertExists(route.params.payload);
  const { labels } = useLabelProvider<Labels>();
  const intl = useIntl();
  const frequency = useFrequencyText(accountLoanDetails);
  const [amountType, setAmountType] = useState<PlanAmountType>(PlanAmountType.REMAINING_DEBT);
  const openSelectScene = useSelectScene();
  const { navigateRequest } = useAppNavigation();
  const white = colorScheme.staticColors.white.color;
  const muted = colorScheme.mutedColors.mute2.bg.color;

  const currentYears = current.repaymentPlan.flatMap((row) =>
    row.paymentYear
      ? [
          [
            String(row.paymentYear),
            formatMoney(intl, getSelectedPlanAmount(row, amountType)),
          ] as const,
        ]
      : [],
  );
  const simulatedYears = (simulated.installment ?? []).flatMap((row) =>
    row.sumYear
      ? [[String(row.sumYear), formatMoney(intl, getSelectedPlanAmount(row, amountType))] as const]
      : [],
  );
  const chooseAmount = () =>
    openSelectScene(
      {
        options: Object.values(PlanAmountType).map((value) => ({
          label: getInstallmentLabel(value, labels),
          value,
        })),
        value: amountType,
        onChange: setAmountType,
      },
      labels.filterSceneTitle,
    );
  const recalculate = () =>
    navigateRequest(
      SceneProcedures.calculateLoanPlanScene({
        accountCombinedKey: accountLoanDetails.accountCombinedKey,
        reset: true,
      }),
    );
  return (
    <SceneBackground navHeaderTop edges={['top']}>
      <ScrollView contentContainerStyle={styles.page}>
        <InfoText title={labels.infoTextTitle} body={labels.infoTextBody} />
        <View style={styles.row}>
          <Column>
            <Txt.H3 text={labels.comparisonHeaderCurrent} style={styles.heading} />
          </Column>
          <Column>
            <Txt.H3 text={labels.comparisonHeaderSimulated} style={styles.heading} />
          </Column>
        </View>
        <PlanColumns
          backgroundColors={[white, white]}
          details={[
            [
              [labels.settlementAmountCurrent, formatMoney(intl, current.settlementAmount)],
              [labels.frequencyCurrent, frequency],
              [labels.totalInterestAmountCurrent, formatMoney(intl, current._TotalInterestAmount)],
              [labels.expirationDateCurrent, intl.formatShortDate(current.expireDate)],
            ],
            [
              [labels.settlementAmountSimulated, formatMoney(intl, simulated.settlementAmount)],
              [labels.frequencySimulated, frequency],
              [
                labels.totalInterestAmountSimulated,
                formatMoney(intl, simulated.totalInterestAmount),
              ],
              [labels.expirationDateSimulated, intl.formatShortDate(simulated.expireDate)],
            ],
          ]}
        />
        <View style={styles.filter}>
          <Txt.H4 text={getInstallmentLabel(amountType, labels)} accessibilityRole="header" />
          <IconN80Button
            name="filter"
            accessibilityLabel={labels.filterSceneTitle}
            onPress={chooseAmount}
          />
        </View>
        <PlanColumns
          backgroundColors={[white, muted]}
          details={[currentYears, simulatedYears]}
          style={styles.years}
        />
        <OverscrollGround colors={[white, muted]} />
      </ScrollView>
      <SceneFooterButton title={labels.buttonRecalculate} onPress={recalculate} />
    </SceneBackground>
  );
};

/** A loan's plan beside the one that the bank has calculated. */
export const CalculateLoanPlanResultScene = sceneConnect(CalculateLoanPlanResult, {
  sceneType: SceneType.CALCULATE_LOAN_PLAN_RESULT,
});

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  years: { flexGrow: 1 },
  row: { flexDirection: 'row', paddingVertical: 14 },
  heading: { textAlign: 'center' },
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 50,
    paddingLeft: 20,
  },
});
