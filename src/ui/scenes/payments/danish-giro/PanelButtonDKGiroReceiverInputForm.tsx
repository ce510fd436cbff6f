import { useForm, useFormState } from 'react-final-form';
import { StyleSheet } from 'react-native';
import getGiroFieldConfig from '~/content/formatting/getGiroFieldConfig';
import { useAnnouncement } from '~/ui/components/accessibility/useAnnouncement';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
import { KeyboardFormLayout } from '~/ui/components/form/keyboard/KeyboardFormLayout';
import { getFieldErrorMessage } from '~/ui/components/form/validation/getFieldErrorMessage';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useReceiverNameInput } from '~/ui/scenes/payments/internal/receiver-input/useReceiverNameInput';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { useNextField } from '~/ui/scenes/payments/shared/useNextField';
import type { TypedGiroReceiver } from './GiroReceiverInput';
import { PanelButtonDKGiroReceiverInput } from './PanelButtonDKGiroReceiverInput';
import { useCreditorName } from './useCreditorName';

const subscription = { values: true, hasValidationErrors: true };

const useNumbersError = () => {
  const debitor = useFormField<string>('debitor').errorState;
  const creditor = useFormField<string>('creditor').errorState;
  return getFieldErrorMessage(debitor) ?? getFieldErrorMessage(creditor);
};

/** The numbers of a slip, whom they belong to, and a name under which the receiver is saved. */
export const PanelButtonDKGiroReceiverInputForm = ({ isUserInput }: { isUserInput: boolean }) => {
  const { externalInputSubmit } = usePaymentLabels();
  const form = useForm<TypedGiroReceiver>('PanelButtonDKGiroReceiverInputForm');
  const { values, hasValidationErrors } = useFormState<TypedGiroReceiver>({ subscription });
  const { nameField, saveSwitch } = useReceiverNameInput();
  const creditorField = useNextField();
  const { creditorId, debitorId } = getGiroFieldConfig(values.giroType);
  const { creditor = '' } = values;
  const isNumberWhole = creditor.length >= creditorId.minLength;
  const { creditorName, isFetching } = useCreditorName(
    values.giroType,
    isNumberWhole ? creditor : undefined,
  );
  const note = useNumbersError() ?? creditorName;
  useAnnouncement(note);
  const { payment } = colorScheme.commonColors;

  return (
    <KeyboardFormLayout
      submitButtonLabel={externalInputSubmit}
      onSubmitPress={form.submit}
      isSubmitDisabled={hasValidationErrors || isFetching}
      loading={isFetching}
      colorPairBrandVariation={payment}
      barColor={payment.bg.variation3}
    >
      {isUserInput && nameField}
      <PanelButtonDKGiroReceiverInput
        creditorInputProps={creditorField.inputProps}
        isTransferTypeUserInput={isUserInput}
        onDebitorChange={(debitor) => {
          if (debitor.length === debitorId?.maxLength) {
            creditorField.moveOn();
          }
        }}
        onCreditorChange={(number) => {
          if (number.length >= creditorId.minLength) {
            form.mutators.setFieldTouched?.('creditor', true);
          }
        }}
      />
      <TextPlain text={note} fontSize={13} color={payment.fg.color} style={styles.note} />
      {isUserInput && saveSwitch}
    </KeyboardFormLayout>
  );
};

const styles = StyleSheet.create({ note: { minHeight: 20, marginHorizontal: 20 } });
