import { FORM_ERROR } from 'final-form';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useDebitAllowedAccounts } from '~/core/accountHolders/usePayableAccounts';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { SceneFooterButton } from '~/ui/components/buttons/SceneFooterButton';
import { Form } from '~/ui/components/form/adapter/Form';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { InfoTextNote } from '~/ui/components/receipt/InfoTextNote';
import { ReceiptAnimatedContainer } from '~/ui/components/receipt/ReceiptAnimatedContainer';
import { SimpleActionReceipt } from '~/ui/components/receipt/SimpleActionReceipt';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { TradeSwipeApprove } from '~/ui/components/swipe-approve/TradeSwipeApprove';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { CoverageAccounts } from './CoverageAccounts';
import {
  getInitialValues,
  haveSameAccounts,
  type OverdraftAgreementChoice,
  type OverdraftForm,
} from './overdraftForm';
import { ProtectedAccount } from './ProtectedAccount';
import { SectionHeaderText } from './SectionHeaderText';
import { useAgreementSaving } from './useAgreementSaving';
import { useMandatoryFormFields } from './useMandatoryFormFields';

type LabelKey =
  | 'overdraftDebitorSectionHeader'
  | 'overdraftFromAccountsSectionHeader'
  | 'informationText'
  | 'saveSubmitButton'
  | 'receiptHeader'
  | 'receiptMessage';

/**
 * Until the protected account is known, the list of accounts that cover it is not either: saving it
 * would empty the agreement.
 */
const validate = ({ protectedAccount }: OverdraftForm) =>
  protectedAccount ? {} : { [FORM_ERROR]: 'No protected account' };

type Props = OverdraftAgreementChoice & {
  /** Accounts that are part of an agreement, by their combined keys. */
  excludedAccounts: readonly string[];
};

/** Which account is protected, and from where money comes when it is overdrawn. */
export const OverdraftAgreementCreateEdit = ({ excludedAccounts, ...choice }: Props) => {
  const { labels } = useLabelProvider<LabelKey>();
  const fields = useMandatoryFormFields();
  const { accounts, isLoading, error } = useDebitAllowedAccounts();
  useErrorHandler(error, NAVIGATE_BACK_ERROR_CONFIG);
  const { swipeApproveState, save } = useAgreementSaving(choice.sweepAgreement);
  const { navigateGoBack } = useAppNavigation();
  const [showSwiper, setShowSwiper] = useState(false);
  const initialValues = getInitialValues(accounts, choice);
  const formLayer = useHiddenLayer(swipeApproveState !== SwipeApproveState.SWIPE_IDLE);

  return (
    <Form<OverdraftForm>
      initialValues={initialValues}
      initialValuesEqual={haveSameAccounts}
      keepDirtyOnReinitialize
      validate={validate}
      onSubmit={save}
    >
      {({ handleSubmit, hasValidationErrors }) => (
        <View style={styles.fill}>
          <View {...formLayer} style={styles.fill}>
            <ScrollView contentContainerStyle={styles.content}>
              <SectionHeaderText text={labels.overdraftDebitorSectionHeader} />
              <ProtectedAccount
                mandatoryFormField={fields.protectedAccount}
                agreedAccount={choice.sweepAgreement?.protectedAccount}
                disabled={isLoading || initialValues.protectedAccount !== undefined}
                disabledAccounts={excludedAccounts}
              />
              <SectionHeaderText
                text={labels.overdraftFromAccountsSectionHeader}
                style={styles.nextSection}
              />
              <CoverageAccounts mandatoryFormField={fields.coverageAccounts} />
              <InfoTextNote text={labels.informationText} style={styles.note} />
            </ScrollView>
          </View>
          <TransitionFade show={!showSwiper} style={styles.footer}>
            <SceneFooterButton
              title={labels.saveSubmitButton}
              disabled={hasValidationErrors}
              backgroundColor="transparent"
              onPress={() => setShowSwiper(true)}
            />
          </TransitionFade>
          <ReceiptAnimatedContainer swipeApproveState={swipeApproveState}>
            <SimpleActionReceipt
              icon="checkmark"
              title={labels.receiptHeader}
              message={labels.receiptMessage}
            />
          </ReceiptAnimatedContainer>
          <TradeSwipeApprove
            replacesButton
            show={showSwiper}
            swipeApproveState={swipeApproveState}
            disabled={hasValidationErrors}
            label={labels.saveSubmitButton}
            buttonLabel={labels.saveSubmitButton}
            onSwipeApprove={handleSubmit}
            onSwipeSuccessButtonPress={navigateGoBack}
          />
        </View>
      )}
    </Form>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingTop: 20, paddingBottom: 100 },
  nextSection: { marginTop: 20 },
  note: { marginTop: 20 },
  footer: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
