import { type ReactNode, useRef, useState } from 'react';
import type { FormRenderProps } from 'react-final-form';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneSubmitButton } from '~/ui/components/buttons/SceneSubmitButton';
import { Form } from '~/ui/components/form/adapter/Form';
import { KeyboardAccessoryView } from '~/ui/components/form/keyboard/KeyboardAccessoryView';
import {
  KeyboardAnimation,
  type KeyboardAnimationHandle,
} from '~/ui/components/form/keyboard/KeyboardAnimation';
import { LoaderSpinner } from '~/ui/components/loading/LoaderSpinner';
import type { ColorPair } from '~/ui/components/theme/colorPairs';
import { SpinnerAnimations } from '~/ui/components/theme/spinnerColorings';
import { useAccountNumberMandatoryFields } from '../useAccountNumberMandatoryFields';
import type { ReceiverFormType } from './ReceiverFormType';
import { ReceiverInputFields } from './ReceiverInputFields';
import { useBankNameLookup } from './useBankNameLookup';

export type ReceiverFormValues = {
  clearingNumber?: string;
  accountNumber?: string;
  name?: string;
};

type Props = {
  receiverFormType: ReceiverFormType;
  submitButtonLabel: string;
  onFormSubmit: (values: ReceiverFormValues) => unknown;
  initialValues?: ReceiverFormValues;
  /** While the caller is busy, nothing can be typed. */
  loading?: boolean;
  /** Whether the customer wants the receiver to be saved. */
  saveRecieverValue?: boolean;
  colorPairBrandVariation?: ColorPair;
  keyboardAccessoryViewBackgroundColor?: string;
  /** Drawn below the fields. */
  children?: (form: FormRenderProps<ReceiverFormValues>) => ReactNode;
};

/** A form for an account at any bank of the country. */
export const ReceiverFormContainer = ({
  receiverFormType,
  submitButtonLabel,
  onFormSubmit,
  initialValues: givenValues,
  loading = false,
  saveRecieverValue = false,
  colorPairBrandVariation,
  keyboardAccessoryViewBackgroundColor,
  children,
}: Props) => {
  const { labels } = useLabelProvider<'unknownClearingNumberError'>(SceneType.ACCOUNT_NUMBER);
  const mandatoryFormFields = useAccountNumberMandatoryFields();
  const { bankName, isUnknown, lookUp, forget } = useBankNameLookup();
  const [initialValues] = useState(givenValues);
  const keyboardRef = useRef<KeyboardAnimationHandle>(null);

  return (
    <Form<ReceiverFormValues>
      initialValues={initialValues}
      onSubmit={async (values) => {
        await onFormSubmit(values);
      }}
    >
      {(form) => (
        <KeyboardAnimation
          ref={keyboardRef}
          render={(keyboardAnimationProps) => (
            <>
              <ScrollView
                keyboardShouldPersistTaps="handled"
                keyboardDismissMode="none"
                contentContainerStyle={[
                  styles.content,
                  { paddingBottom: keyboardAnimationProps.keyboardEndHeight + 80 },
                ]}
              >
                <ReceiverInputFields
                  mandatoryFormFields={mandatoryFormFields}
                  receiverFormType={receiverFormType}
                  saveRecieverValue={saveRecieverValue}
                  bankName={bankName}
                  clearingNumberError={isUnknown ? labels.unknownClearingNumberError : undefined}
                  onRegComplete={lookUp}
                  removeShowClearingNumberError={forget}
                  loading={loading}
                  colorPairBrandVariation={colorPairBrandVariation}
                />
                {children?.(form)}
                <View style={styles.spinner}>
                  <LoaderSpinner
                    loading={loading}
                    size="small"
                    spinnerType={SpinnerAnimations.SECONDARY_SPINNER}
                  />
                </View>
              </ScrollView>
              <KeyboardAccessoryView
                keyboardAnimationProps={keyboardAnimationProps}
                colorPairBrandVariation={colorPairBrandVariation}
                backgroundColor={keyboardAccessoryViewBackgroundColor}
              >
                <SceneSubmitButton
                  title={submitButtonLabel}
                  disabled={form.hasValidationErrors}
                  onPress={() => {
                    keyboardRef.current?.forceLeave();
                    return form.handleSubmit();
                  }}
                />
              </KeyboardAccessoryView>
            </>
          )}
        />
      )}
    </Form>
  );
};

const styles = StyleSheet.create({
  content: { paddingTop: 20 },
  spinner: { alignItems: 'center', minHeight: 30 },
});
