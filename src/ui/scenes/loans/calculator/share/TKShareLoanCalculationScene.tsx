import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { compileWithBankName } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { DescriptionItem } from '~/ui/components/description/DescriptionItem';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { SimpleActionReceipt } from '~/ui/components/receipt/SimpleActionReceipt';
import { SwipeApproveFrame } from '~/ui/components/swipe-approve/SwipeApproveFrame';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { TextBody } from '~/ui/components/text/TextBody';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { ShareCalculationPayload } from '../calculatorPayloads';
import {
  createSendMortgageLoanCalculationsDetails,
  type ShareCalculationLabels,
} from './sendMortgageLoanCalculationsDetails';
import { TKLoanCalculationBox } from './TKLoanCalculationBox';
import { useCalculationSharing } from './useCalculationSharing';

type Labels = ShareCalculationLabels &
  Record<'informationText' | 'shareLoanSubmitButton' | 'receiptTitle' | 'receiptMessage', string>;

const TKShareLoanCalculation = ({ route, navigation }: SceneProps<ShareCalculationPayload>) => {
  const { newMortgageLoanList, loanRealProperties, ...calculation } = assertExists(
    route.params.payload,
  );
  const { labels, generalLabels } = useLabelProvider<Labels>();
  const intl = useIntl();
  const { navigateGoBack } = useAppNavigation();
  const [leftOut, setLeftOut] = useState<readonly number[]>([]);
  const { swipeApproveState, share } = useCalculationSharing();
  const isPending = swipeApproveState === SwipeApproveState.PENDING;
  useLayoutEffect(() => {
    navigation.setOptions({ gestureEnabled: !isPending });
  }, [navigation, isPending]);

  const describe = (loans: typeof newMortgageLoanList) =>
    createSendMortgageLoanCalculationsDetails(intl, labels, {
      ...calculation,
      ...loanRealProperties,
      newMortgageLoanList: loans,
    });
  const { existingLoanDetails, newLoanListDetails } = describe(newMortgageLoanList);
  const selectedLoans = newMortgageLoanList.filter((_, index) => !leftOut.includes(index));
  const select = (index: number) => (isSelected: boolean) =>
    setLeftOut(isSelected ? leftOut.filter((other) => other !== index) : [...leftOut, index]);
  const send = () => share(describe(selectedLoans).sendToAdvisorText);

  const backgroundColor = colorScheme.mutedColors.mute1.bg.color;
  return (
    <HubSpokeContainer backgroundColor={backgroundColor} showNavigation={!isPending}>
      <SwipeApproveFrame
        swipeApproveState={swipeApproveState}
        backgroundColor={backgroundColor}
        label={labels.shareLoanSubmitButton}
        disabled={selectedLoans.length === 0}
        onApprove={send}
        receipt={
          <SimpleActionReceipt
            icon="checkmark"
            title={labels.receiptTitle}
            message={labels.receiptMessage}
          />
        }
        onReceiptClosed={navigateGoBack}
      >
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.text}>
            <TextBody
              text={compileWithBankName(labels.informationText, {
                bankName: generalLabels.bankName,
              })}
              fontSize={13}
            />
            {existingLoanDetails.map(({ term, detail }) => (
              <DescriptionItem key={term} termText={term} detailText={detail} />
            ))}
          </View>
          {newLoanListDetails.map((details, index) => (
            <TKLoanCalculationBox
              // biome-ignore lint/suspicious/noArrayIndexKey: a loan may be compared with itself
              key={index}
              count={index + 1}
              newMortgageLoanDetails={details}
              selected={!leftOut.includes(index)}
              onSelectLoanPress={newMortgageLoanList.length > 1 ? select(index) : undefined}
            />
          ))}
        </ScrollView>
      </SwipeApproveFrame>
    </HubSpokeContainer>
  );
};

/** Sends proposed loans to the customer's adviser. */
export const TKShareLoanCalculationScene = sceneConnect(TKShareLoanCalculation, {
  sceneType: SceneType.TK_SHARE_LOAN_CALCULATION,
});

const styles = StyleSheet.create({
  content: { gap: 20, paddingVertical: 20, paddingBottom: 140 },
  text: { gap: 10, paddingHorizontal: 26 },
});
