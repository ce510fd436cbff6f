import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useGetLoanAccountDetails } from '~/api/queries/loans/useGetLoanAccountDetails';
import type { LoanAccountDetails } from '~/api/types/loans';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { useSafelyFormatting } from '~/content/formatting/useSafelyFormatting';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { SceneFooterButton } from '~/ui/components/buttons/SceneFooterButton';
import { BoxInputRadio } from '~/ui/components/form/box-inputs/BoxInputRadio';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedSceneView } from '~/ui/components/placeholders/FailedSceneView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { CalculateLoanPlanPayload } from '../LoanAccountPayloads';
import { CalculationLoanPlanDetails } from './CalculationLoanPlanDetails';
import { CalculationOption } from './CalculationOption';
import { InfoText } from './InfoText';

type LabelKey =
  | 'infoTextTitle'
  | 'infoTextBody'
  | 'optionHeader'
  | 'optionSettlementAmountTitle'
  | 'optionExpirationDateTitle'
  | 'submitButton';

type ViewProps = { accountLoanDetails: LoanAccountDetails; reset: boolean };

const CalculateLoanPlanView = ({ accountLoanDetails, reset }: ViewProps) => {
  const { labels } = useLabelProvider<LabelKey>();
  const intl = useIntl();
  const { safelyFormatLongDate } = useSafelyFormatting();
  const { navigateRequest } = useAppNavigation();
  const [option, setOption] = useState<CalculationOption>();
  const [wasReset, setWasReset] = useState(reset);
  if (reset !== wasReset) {
    setWasReset(reset);
    if (reset) {
      setOption(undefined);
    }
  }
  const { amountToPay, expirationDate } = accountLoanDetails.loanInformation;
  const options = [
    {
      value: CalculationOption.SETTLEMENT_AMOUNT,
      title: labels.optionSettlementAmountTitle,
      subtitle: formatMoney(intl, amountToPay),
    },
    {
      value: CalculationOption.EXPIRATION_DATE,
      title: labels.optionExpirationDateTitle,
      subtitle: safelyFormatLongDate(expirationDate),
    },
  ];
  const goOn = () =>
    navigateRequest(
      SceneProcedures.calculateLoanPlanOptionScene({
        calculationOption: assertExists(option, 'Expected selectedCalculationOption to be defined'),
        accountLoanDetails,
      }),
    );
  return (
    <View style={styles.fill}>
      <ScrollView>
        <InfoText title={labels.infoTextTitle} body={labels.infoTextBody} />
        <TextPlain
          text={labels.optionHeader}
          fontSize={14}
          fontWeight="bold"
          accessibilityRole="header"
          style={styles.heading}
        />
        {options.map(({ value, ...texts }) => (
          <BoxInputRadio
            key={value}
            {...texts}
            selected={value === option}
            onPress={() => setOption(value)}
          />
        ))}
        <CalculationLoanPlanDetails accountLoanDetails={accountLoanDetails} />
      </ScrollView>
      <SceneFooterButton title={labels.submitButton} disabled={!option} onPress={goOn} />
    </View>
  );
};

const CalculateLoanPlan = ({ route }: SceneProps<CalculateLoanPlanPayload>) => {
  const { accountCombinedKey, reset = false } = assertExists(route.params.payload);
  const { data, isFetching, error } = useGetLoanAccountDetails({ accountCombinedKey });
  return (
    <SceneBackground navHeaderTop edges={['top']}>
      <LoadView loading={isFetching}>
        {data && <CalculateLoanPlanView accountLoanDetails={data} reset={reset} />}
        {!data && error && (
          <FailedSceneView error={error} errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR} />
        )}
      </LoadView>
    </SceneBackground>
  );
};

/** Asks what to change about a loan, to see what that would mean. */
export const CalculateLoanPlanScene = sceneConnect(CalculateLoanPlan, {
  sceneType: SceneType.CALCULATE_LOAN_PLAN,
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  heading: { paddingHorizontal: 26, paddingBottom: 10 },
});
