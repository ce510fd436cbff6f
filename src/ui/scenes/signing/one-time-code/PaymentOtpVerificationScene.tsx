import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { SceneSubmitButton } from '~/ui/components/buttons/SceneSubmitButton';
import { Form } from '~/ui/components/form/adapter/Form';
import { FieldTextInput } from '~/ui/components/form/fields/FieldTextInput';
import { KeyboardAccessoryView } from '~/ui/components/form/keyboard/KeyboardAccessoryView';
import { KeyboardAnimation } from '~/ui/components/form/keyboard/KeyboardAnimation';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { LoaderSpinner } from '~/ui/components/loading/LoaderSpinner';
import { SpinnerAnimations } from '~/ui/components/theme/spinnerColorings';
import type { OtpScenePayload } from '../shared/useSignable';
import { type OtpForm, useOtpVerification } from './useOtpVerification';

const useMandatoryFormFields = () =>
  useSelectorWithParams(
    dataContextSelector.mandatoryFieldsByType,
    SceneType.PAYMENT_OTP_VERIFICATION,
  );

const PaymentOtpVerification = ({ route }: SceneProps<OtpScenePayload>) => {
  const { labels } = useLabelProvider<'resendOtpButtonLabel' | 'submitButtonLabel'>();
  const fields = useMandatoryFormFields();
  const { isBusy, submitCode, sendNewCode, close, reportLeaving } = useOtpVerification(
    route.params.payload,
  );
  return (
    <HubSpokeContainer onGoBack={close} onSceneBlur={reportLeaving}>
      <Form<OtpForm> onSubmit={submitCode}>
        {({ handleSubmit, hasValidationErrors }) => (
          <View style={styles.fill}>
            <ScrollView
              keyboardShouldPersistTaps="handled"
              keyboardDismissMode="none"
              contentContainerStyle={styles.content}
            >
              <FieldTextInput
                id="otpCode"
                mandatoryFieldConfig={getMandatoryField(fields, 'otpCode')}
                showCounter={false}
                keyboardType="number-pad"
                textContentType="oneTimeCode"
                autoComplete="one-time-code"
                autoFocus
              />
              <ButtonShy title={labels.resendOtpButtonLabel} onPress={sendNewCode} />
              <View style={styles.spinner}>
                <LoaderSpinner
                  loading={isBusy}
                  size="small"
                  spinnerType={SpinnerAnimations.SECONDARY_SPINNER}
                />
              </View>
            </ScrollView>
            <KeyboardAnimation
              render={(keyboardAnimationProps) => (
                <KeyboardAccessoryView keyboardAnimationProps={keyboardAnimationProps}>
                  <SceneSubmitButton
                    title={labels.submitButtonLabel}
                    disabled={hasValidationErrors || isBusy}
                    onPress={() => handleSubmit()}
                  />
                </KeyboardAccessoryView>
              )}
            />
          </View>
        )}
      </Form>
    </HubSpokeContainer>
  );
};

/** Asks for the code that the bank has sent to the customer's phone. */
export const PaymentOtpVerificationScene = sceneConnect(PaymentOtpVerification, {
  sceneType: SceneType.PAYMENT_OTP_VERIFICATION,
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingTop: 62, paddingBottom: 80 },
  spinner: { marginTop: 40, alignItems: 'center' },
});
