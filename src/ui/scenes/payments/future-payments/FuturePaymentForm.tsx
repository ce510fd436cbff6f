import type { ReactNode } from 'react';
import { useFormState } from 'react-final-form';
import { ScrollView, StyleSheet } from 'react-native';
import type { SigningBundleReceipt } from '~/api/types/signing';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneFooterButton } from '~/ui/components/buttons/SceneFooterButton';
import { Form } from '~/ui/components/form/adapter/Form';
import { ReceiptAnimatedContainer } from '~/ui/components/receipt/ReceiptAnimatedContainer';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { BulkReceipt } from '~/ui/views/payment-receipts/BulkReceipt';

type SubmitButtonProps<FormValues> = {
  canSubmit: (values: FormValues) => boolean;
  onPress: () => void;
};

const SubmitButton = <FormValues extends object>({
  canSubmit,
  onPress,
}: SubmitButtonProps<FormValues>) => {
  const { labels } = useLabelProvider<'submitFormButtonTitle'>();
  const { hasValidationErrors, values } = useFormState<FormValues>({
    subscription: { hasValidationErrors: true, values: true },
  });
  return (
    <SceneFooterButton
      title={labels.submitFormButtonTitle}
      backgroundColor={colorScheme.mutedColors.mute1.bg.color}
      disabled={hasValidationErrors || !canSubmit(values)}
      onPress={onPress}
    />
  );
};

export type FuturePaymentFormProps<FormValues> = {
  initialValues: FormValues;
  onSubmitHandler: (values: FormValues) => void;
  receipt?: SigningBundleReceipt;
  /** Takes the button away: a change is sent only once. */
  disableForm: boolean;
};

type Props<FormValues> = FuturePaymentFormProps<FormValues> & {
  /** Beyond the rules of the fields. */
  canSubmit?: (values: FormValues) => boolean;
  children: ReactNode;
};

/** The frame of every form that changes a payment to come; its receipt covers the fields. */
export const FuturePaymentForm = <FormValues extends object>({
  initialValues,
  onSubmitHandler,
  receipt,
  disableForm,
  canSubmit = () => true,
  children,
}: Props<FormValues>) => (
  <>
    <Form<FormValues>
      initialValues={initialValues}
      keepDirtyOnReinitialize
      onSubmit={onSubmitHandler}
      render={({ handleSubmit }) => (
        <>
          <ScrollView style={styles.fill} contentContainerStyle={styles.fields}>
            {children}
          </ScrollView>
          {!disableForm && <SubmitButton canSubmit={canSubmit} onPress={() => handleSubmit()} />}
        </>
      )}
    />
    <ReceiptAnimatedContainer
      swipeApproveState={receipt ? SwipeApproveState.SUCCESS : SwipeApproveState.SWIPE_IDLE}
    >
      <BulkReceipt receipt={receipt} icon="moneyCheckmark" />
    </ReceiptAnimatedContainer>
  </>
);

const styles = StyleSheet.create({ fill: { flex: 1 }, fields: { paddingVertical: 20 } });
