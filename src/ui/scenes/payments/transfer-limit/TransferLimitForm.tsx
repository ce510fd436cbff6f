import { ScrollView, StyleSheet, View } from 'react-native';
import { hasPaymentLimit } from '~/api/queries/payments/hasPaymentLimit';
import { useTransactionLimit } from '~/api/queries/payments/useTransactionLimit';
import { assertExists } from '~/base/assertExists';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneSubmitButton } from '~/ui/components/buttons/SceneSubmitButton';
import { Form } from '~/ui/components/form/adapter/Form';
import { FieldTextInput } from '~/ui/components/form/fields/FieldTextInput';
import { KeyboardAccessoryView } from '~/ui/components/form/keyboard/KeyboardAccessoryView';
import { KeyboardAnimation } from '~/ui/components/form/keyboard/KeyboardAnimation';
import { keepDigits } from '~/ui/components/form/text-input/keepDigits';
import { LoaderSpinner } from '~/ui/components/loading/LoaderSpinner';
import { SpinnerAnimations } from '~/ui/components/theme/spinnerColorings';
import type { LimitForm } from './useTransferLimitSaving';

type Props = { isSaving: boolean; save: (form: LimitForm) => Promise<void> };

const useInitialValues = (): LimitForm => {
  const { data } = useTransactionLimit();
  const limit = hasPaymentLimit(data) ? String(data.paymentLimit) : undefined;
  return { paymentLimit: limit };
};

export const TransferLimitForm = ({ isSaving, save }: Props) => {
  const { labels } = useLabelProvider<'norwegianGiroSubmitButtonTitle'>(SceneType.SELECT_RECIPIENT);
  const { paymentLimit } = useSelectorWithParams(
    dataContextSelector.mandatoryFieldsByType,
    SceneType.TRANSFER_LIMIT,
  );
  return (
    <Form<LimitForm> initialValues={useInitialValues()} keepDirtyOnReinitialize onSubmit={save}>
      {({ handleSubmit }) => (
        <KeyboardAnimation
          render={(keyboardAnimationProps) => (
            <>
              <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="none">
                <FieldTextInput
                  id="paymentLimit"
                  mandatoryFieldConfig={assertExists(paymentLimit)}
                  keyboardType="number-pad"
                  inputFilter={keepDigits}
                  showCounter={false}
                  autoFocus
                />
                <View style={styles.spinner}>
                  <LoaderSpinner
                    loading={isSaving}
                    size="small"
                    spinnerType={SpinnerAnimations.SECONDARY_SPINNER}
                  />
                </View>
              </ScrollView>
              <KeyboardAccessoryView keyboardAnimationProps={keyboardAnimationProps}>
                <SceneSubmitButton
                  title={labels.norwegianGiroSubmitButtonTitle}
                  onPress={() => handleSubmit()}
                />
              </KeyboardAccessoryView>
            </>
          )}
        />
      )}
    </Form>
  );
};

const styles = StyleSheet.create({ spinner: { alignItems: 'center', minHeight: 30 } });
