import { type ReactNode, useState } from 'react';
import { useFormState } from 'react-final-form';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { SceneFooterButton } from '~/ui/components/buttons/SceneFooterButton';
import { Form } from '~/ui/components/form/adapter/Form';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { ReceiptAnimatedContainer } from '~/ui/components/receipt/ReceiptAnimatedContainer';
import { ReceiptContainer } from '~/ui/components/receipt/ReceiptContainer';
import { SimpleActionReceipt } from '~/ui/components/receipt/SimpleActionReceipt';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import {
  SWIPE_BUTTON_HEIGHT,
  SWIPE_CONTAINER_HEIGHT,
} from '~/ui/components/swipe-approve/swipeApproveMeasures';
import { TradeSwipeApprove } from '~/ui/components/swipe-approve/TradeSwipeApprove';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { AgreementReceipt } from './AgreementReceipt';
import { type AgreementOptions, useAgreementApproval } from './useAgreementApproval';

type ApprovalProps = {
  submitTitle: string;
  swipeTitle: string;
  submitTestID?: string;
  state: SwipeApproveState;
  onApprove: () => unknown;
};

const subscription = { hasValidationErrors: true };

/** A button first, and in its place a swipe: what is ordered here pays for years. */
const Approval = ({ submitTitle, swipeTitle, submitTestID, state, onApprove }: ApprovalProps) => {
  const { hasValidationErrors = false } = useFormState({ subscription });
  const { navigateCloseOverlay } = useAppNavigation();
  const [isApproving, setIsApproving] = useState(false);
  return (
    <>
      {!isApproving && (
        <SceneFooterButton
          title={submitTitle}
          testID={submitTestID}
          backgroundColor={colorScheme.mutedColors.mute1.bg.color}
          disabled={hasValidationErrors}
          onPress={() => setIsApproving(true)}
        />
      )}
      <TradeSwipeApprove
        replacesButton
        show={isApproving && !hasValidationErrors}
        swipeApproveState={state}
        label={swipeTitle}
        buttonLabel={swipeTitle}
        onSwipeApprove={onApprove}
        onSwipeSuccessButtonPress={navigateCloseOverlay}
      />
    </>
  );
};

type Props<Values> = Omit<ApprovalProps, 'state' | 'onApprove'> &
  AgreementOptions<Values> & {
    initialValues?: Partial<Values>;
    /** Instead of what the bank says about the signed change, if nobody else has to sign it. */
    renderReceipt?: (values: Values) => ReactNode;
    scrollTestID?: string;
    children: ReactNode;
  };

/** The frame of every form that orders or changes an agreement. */
export const AgreementForm = <Values extends object>({
  initialValues,
  kind,
  send,
  signingOptions,
  staysUnsigned,
  renderReceipt,
  scrollTestID,
  children,
  ...approvalProps
}: Props<Values>) => {
  const { generalLabels } = useLabelProvider();
  const { state, sentValues, receipt, submit } = useAgreementApproval({
    kind,
    send,
    signingOptions,
    staysUnsigned,
  });
  const formLayer = useHiddenLayer(state !== SwipeApproveState.SWIPE_IDLE);
  return (
    <Form<Values>
      initialValues={initialValues}
      // Accounts that are read anew are other objects.
      initialValuesEqual={(first, second) => JSON.stringify(first) === JSON.stringify(second)}
      keepDirtyOnReinitialize
      onSubmit={submit}
      render={({ handleSubmit }) => (
        <View style={styles.fill}>
          <View {...formLayer} style={styles.fill}>
            <ScrollView
              testID={scrollTestID}
              style={styles.fill}
              contentContainerStyle={styles.fields}
              keyboardShouldPersistTaps="handled"
              keyboardDismissMode="interactive"
            >
              {children}
            </ScrollView>
          </View>
          <ReceiptAnimatedContainer swipeApproveState={state}>
            <AgreementReceipt receipt={receipt}>
              {renderReceipt && sentValues && (
                <ScrollView contentContainerStyle={styles.receipt}>
                  <ReceiptContainer>{renderReceipt(sentValues)}</ReceiptContainer>
                </ScrollView>
              )}
            </AgreementReceipt>
            {/* The bank says nothing of what needed no signature. */}
            {!renderReceipt && !receipt && state === SwipeApproveState.SUCCESS && (
              <SimpleActionReceipt
                icon="checkmark"
                title={generalLabels.receiptSucceededLabel}
                message=""
              />
            )}
          </ReceiptAnimatedContainer>
          <Approval {...approvalProps} state={state} onApprove={handleSubmit} />
        </View>
      )}
    />
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  fields: { paddingTop: 20, paddingBottom: SWIPE_CONTAINER_HEIGHT + SWIPE_BUTTON_HEIGHT },
  receipt: { paddingBottom: SWIPE_CONTAINER_HEIGHT + SWIPE_BUTTON_HEIGHT },
});
