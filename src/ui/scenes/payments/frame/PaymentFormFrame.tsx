import type { FormApi } from 'final-form';
import type { ReactNode } from 'react';
import { useRef, useState } from 'react';
import type { FormProps } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import type { BankDay } from '~/api/types/payments';
import { Form } from '~/ui/components/form/adapter/Form';
import type { PanelConfiguration } from '~/ui/components/stack-panels/PanelConfiguration';
import { usePaymentHeader } from '~/ui/scenes/payments/header/usePaymentHeader';
import type {
  FieldsSupportEntry,
  PaymentStackProps,
} from '~/ui/scenes/payments/internal/PaymentStackProps';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import {
  PaymentSharedPanelMain,
  type PaymentSharedPanelMainProps,
} from '~/ui/scenes/payments/main-panel/PaymentSharedPanelMain';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import {
  type PaymentReceipt,
  PaymentResponseView,
} from '~/ui/views/payment-receipts/PaymentResponseView';
import { getNextIndex, type PanelRules, PaymentFormDrawer } from './PaymentFormDrawer';
import { PaymentPanelCover } from './PaymentPanelCover';
import { PaymentStackPanelContainer } from './PaymentStackPanelContainer';
import { PaymentV2SwipeApprove } from './PaymentV2SwipeApprove';
import { SavedNotes } from './SavedNotes';
import { useDefaultValues } from './useDefaultValues';
import { useHeaderNavigationLayout } from './useHeaderNavigationLayout';
import { type PanelProgress, useOpenInitialPanel } from './useOpenInitialPanel';
import type { PaymentSubmission } from './usePaymentSubmission';
import { useStartAnew } from './useStartAnew';

/** What the payments of a country give to the form that is shown. */
export type PaymentFormStackProps = {
  /** 0 while only the amount is seen, 1 while the panels are up. */
  stackVisibleAnimatedValue: SharedValue<number>;
  payload?: PaymentPayload;
  onBlockScreenChange: (isBlocked: boolean) => void;
  bankDays: readonly BankDay[];
  /** The amount stays when the customer changes to another kind of payment. */
  sharedAmountValue: number;
  onAmountInputChange: (amount: number) => void;
};

/** All forms have these; the others differ. */
type PaymentValues = { amount: number; currencyCode: string };

type Props<Values extends PaymentValues> = PanelRules<Values> &
  Pick<
    PaymentFormStackProps,
    'payload' | 'onBlockScreenChange' | 'sharedAmountValue' | 'onAmountInputChange'
  > & {
    stack: PaymentStackProps;
    panelConfigs: readonly PanelConfiguration[];
    /** Tells the panel in which a filled form opens. */
    fieldsSupportList?: readonly FieldsSupportEntry[];
    /** Instead of that panel. */
    opening?: PanelProgress;
    submission: PaymentSubmission<Values>;
    initialValues: Values;
    mainPanel: Pick<
      PaymentSharedPanelMainProps,
      'paymentTransferType' | 'paymentTransferTypeTitle'
    > &
      Partial<PaymentSharedPanelMainProps>;
    /** With which another payment begins after one was saved for later. */
    nextAmount?: number;
    /** For a form that asks the bank after each step: all but the swipe submits only that. */
    submitStep?: FormProps<Values>['onSubmit'];
    /** For a receipt to which the form adds something. */
    renderReceipt?: (render: (receipt?: PaymentReceipt) => ReactNode) => ReactNode;
    /** Drawn inside the form, before everything else: what watches its values. */
    children?: ReactNode;
    testID?: string;
  };

const FieldDefaults = ({ values }: { values: object }) => {
  useDefaultValues(values);
  return null;
};

const formSubscription = { hasValidationErrors: true };

/**
 * The form of every kind of payment: the amount, the panels over it, the swipe that approves, and the
 * receipt. What differs between payments is given to it.
 */
export const PaymentFormFrame = <Values extends PaymentValues>({
  payload,
  onBlockScreenChange,
  sharedAmountValue,
  onAmountInputChange,
  stack,
  panelConfigs,
  fieldsSupportList = [],
  opening,
  submission,
  initialValues,
  nextAmount,
  mainPanel,
  submitStep,
  renderReceipt = (render) => render(submission.receipt),
  children,
  testID,
  ...panelRules
}: Props<Values>) => {
  const { currentIndex, coverPanelActive, onNextButtonPress } = stack;
  const { swipeApproveState, saveForLater } = submission;
  const labels = usePaymentLabels();
  // An amount that was typed for another kind of payment counts more than the one it was opened with.
  const defaultValues = { ...initialValues, amount: sharedAmountValue };
  const [firstValues] = useState(defaultValues);

  useOpenInitialPanel({
    ...stack,
    // Whoever has deleted the amount, and chooses another kind of payment, has to type one.
    payload: sharedAmountValue > 0 ? payload : undefined,
    panelConfigs,
    fieldsSupportList,
    opening,
  });
  const isApproving = useRef(false);
  const submit: FormProps<Values>['onSubmit'] = (values, form) =>
    submitStep && !isApproving.current
      ? submitStep(values, form)
      : submission.onSubmitHandler(values);
  const isApprovalOpen = currentIndex === panelConfigs.length - 1;
  const approve = (form: FormApi<Values>) => {
    isApproving.current = isApprovalOpen;
    const sent = form.submit();
    isApproving.current = false;
    return sent;
  };
  const { onExitPaymentHandler } = usePaymentHeader(swipeApproveState);
  useHeaderNavigationLayout(coverPanelActive, swipeApproveState, currentIndex);
  const startAnew = useStartAnew({
    stack,
    submission,
    payload,
    nextAmount,
    onAmountInputChange,
  });

  return (
    <Form<Values> initialValues={firstValues} onSubmit={submit} subscription={formSubscription}>
      {({ form, hasValidationErrors }) => (
        <View style={styles.form} testID={testID}>
          <FieldDefaults values={defaultValues} />
          <SavedNotes payload={payload} />
          {children}
          <PaymentSharedPanelMain
            isActive={currentIndex === 0}
            payload={payload}
            onAmountInputChange={onAmountInputChange}
            swipeApproveState={swipeApproveState}
            refusal={submission.refusal}
            onReturn={() => stack.onStackPanelDrawerChange(0)}
            onNextButtonPress={() =>
              onNextButtonPress((index) =>
                getNextIndex(0, index, { ...panelRules, panelConfigs }, form.getState()),
              )
            }
            {...mainPanel}
          />
          <PaymentStackPanelContainer
            translateY={stack.stackPanelContainerTranslateY}
            swipeApproveState={swipeApproveState}
            isWaiting={currentIndex === 0}
            isApprovalShown={isApprovalOpen && !hasValidationErrors}
          >
            <PaymentFormDrawer {...panelRules} stack={stack} panelConfigs={panelConfigs} />
          </PaymentStackPanelContainer>
          <PaymentPanelCover panelCoverAnimatedValue={stack.panelCoverAnimatedValue}>
            {renderReceipt((receipt) => (
              <PaymentResponseView
                receipt={receipt}
                receiptAnimatedValue={stack.receiptAnimatedValue}
                saveForLater={saveForLater}
                saveForLaterTitle={labels.saveForLaterResponseAlertTitle}
                saveForLaterButtonTitle={labels.saveForLaterResponseAlertButtonLabel}
                onNewTransferButtonPress={() => startAnew(form, initialValues)}
              />
            ))}
          </PaymentPanelCover>
          <PaymentV2SwipeApprove
            show={isApprovalOpen && !hasValidationErrors}
            swipeApproveState={swipeApproveState}
            onSwipeApprove={() => approve(form)}
            onButtonPress={() => approve(form)}
            onSwipeSuccessButtonPress={onExitPaymentHandler}
            label={labels.swipeApproveText}
            buttonLabel={labels.saveForLaterButtonLabel}
            onBlockScreenChange={onBlockScreenChange}
          />
        </View>
      )}
    </Form>
  );
};

const styles = StyleSheet.create({
  form: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
