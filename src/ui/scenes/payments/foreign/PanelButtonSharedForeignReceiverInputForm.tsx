import { useState } from 'react';
import type { FormRenderProps } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import type { ValidateForeignTransferResponse } from '~/api/types/foreignTransfers';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { Switch } from '~/ui/components/buttons/Switch';
import { getSwitchStandardColorConfigation } from '~/ui/components/buttons/switchColors';
import { Form } from '~/ui/components/form/adapter/Form';
import { FieldTextInput } from '~/ui/components/form/fields/FieldTextInput';
import { KeyboardFormLayout } from '~/ui/components/form/keyboard/KeyboardFormLayout';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useReceiverNameInput } from '~/ui/scenes/payments/internal/receiver-input/useReceiverNameInput';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import type { ForeignSubFormPayload } from './ForeignSubFormPayload';
import type { ForeignTransferFormValues } from './ForeignTransferFormValues';
import { ForeignFormDescriptionKeys, hasForeignValidationError } from './foreignFormSections';
import {
  getForeignBankNameFormatted,
  getReceiverAccountInputFormValues,
  isBankUnknown,
  withTypedReceiver,
} from './foreignReceiver';
import { useGetForeignMandatoryValidatedFieldPv2 } from './useForeignMandatoryFields';
import { useForeignTransferSubmitHandlerPv2 } from './useForeignTransferSubmitHandlerPv2';

const isAccountAccepted = (response: ValidateForeignTransferResponse) =>
  !hasForeignValidationError(response, 'recipient_accountNumber');

type FieldsProps = FormRenderProps<ForeignTransferFormValues> & {
  response: ValidateForeignTransferResponse;
  loading: boolean;
  isWithoutBic: boolean;
  setIsWithoutBic: (isWithoutBic: boolean) => void;
};

const ReceiverFields = ({
  form,
  handleSubmit,
  response,
  loading,
  isWithoutBic,
  setIsWithoutBic,
}: FieldsProps) => {
  const { externalInputSubmit, foreignNoBicSwiftSwitchLabel } = usePaymentLabels();
  const getField = useGetForeignMandatoryValidatedFieldPv2(response);
  const { payment } = colorScheme.commonColors;
  const { nameField, saveSwitch } = useReceiverNameInput(payment, 'receiverName', true);
  const isAccepted = isAccountAccepted(response);
  const fieldProps = {
    colorPairBrandVariation: payment,
    showClearButton: true,
    showCounter: false,
    autoCapitalize: 'characters',
    autoCorrect: false,
    returnKeyType: 'send',
    onSubmitEditing: () => handleSubmit(),
  } as const;

  return (
    <KeyboardFormLayout
      submitButtonLabel={externalInputSubmit}
      onSubmitPress={handleSubmit}
      isSubmitDisabled={loading}
      colorPairBrandVariation={payment}
      barColor={payment.bg.variation3}
    >
      {nameField}
      <FieldTextInput
        {...fieldProps}
        id="recipient_accountNumber"
        mandatoryFieldConfig={getField('recipient.accountNumber')}
        informationText={
          isAccepted && !loading ? getForeignBankNameFormatted(response) || undefined : undefined
        }
        autoFocus
      />
      {isAccepted && !response.rules.isIban && (
        <>
          <View style={styles.switch}>
            <TextPlain
              text={foreignNoBicSwiftSwitchLabel}
              fontSize={13}
              color={payment.fg.color}
              accessible={false}
              aria-hidden
              style={styles.switchLabel}
            />
            <Switch
              value={isWithoutBic}
              onPress={(value) => {
                setIsWithoutBic(value);
                form.change('recipient_bank_bicSwift', undefined);
              }}
              accessibilityLabel={foreignNoBicSwiftSwitchLabel}
              colorConfig={getSwitchStandardColorConfigation(payment)}
            />
          </View>
          {!isWithoutBic && (
            <FieldTextInput
              {...fieldProps}
              id="recipient_bank_bicSwift"
              mandatoryFieldConfig={getField('recipient.bank.bicSwift')}
            />
          )}
        </>
      )}
      {saveSwitch}
    </KeyboardFormLayout>
  );
};

/** The account number, and what it needs beside it: an IBAN tells its bank, any other number doesn't. */
export const PanelButtonSharedForeignReceiverInputForm = ({
  formValues,
  onSubmit,
  ...payload
}: ForeignSubFormPayload) => {
  const [response, setResponse] = useState(payload.validateForeignTransferResponse);
  const [isDateMoved, setIsDateMoved] = useState(payload.automaticallyChangedDate);
  const [isWithoutBic, setIsWithoutBic] = useState(
    () =>
      Boolean(formValues.recipient_accountNumber) &&
      isAccountAccepted(response) &&
      isBankUnknown(response),
  );
  const answer = useSceneAnswer();
  const { loading, foreignSubmitHandler } = useForeignTransferSubmitHandlerPv2({
    errorScene: ForeignFormDescriptionKeys.ACCOUNT_NUMBER,
    validateForeignTransferResponse: response,
    updateValidateForeignTransferResponse: setResponse,
    automaticallyChangedDate: isDateMoved,
    setAutomaticallyChangedDate: setIsDateMoved,
    futurePaymentCombinedKey: payload.futurePaymentCombinedKey,
  });

  return (
    <Form<ForeignTransferFormValues>
      initialValues={formValues}
      onSubmit={async (_, form) => {
        if (response.rules.isIban) {
          // Beside an IBAN its bank's code isn't shown: the number that replaces it has another.
          form.change('recipient_bank_bicSwift', undefined);
        }
        const values = withTypedReceiver(form.getState().values, formValues);
        const errors = await foreignSubmitHandler({
          values,
          form,
          onPassed: ({ result }, automaticallyChangedDate) => {
            const receiver = getReceiverAccountInputFormValues(result, values, isWithoutBic);
            if (receiver) {
              answer(() =>
                onSubmit({
                  formValues: receiver,
                  validateForeignTransferResponse: result,
                  automaticallyChangedDate,
                }),
              );
            }
          },
        });
        if (errors?.recipient_bank_bicSwift) {
          // The bank wants the code all the same, and says so at its field.
          setIsWithoutBic(false);
        }
        return errors;
      }}
    >
      {(form) => (
        <ReceiverFields
          {...form}
          response={response}
          loading={loading}
          isWithoutBic={isWithoutBic}
          setIsWithoutBic={setIsWithoutBic}
        />
      )}
    </Form>
  );
};

const styles = StyleSheet.create({
  switch: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: 20,
    paddingVertical: 10,
  },
  switchLabel: { flexShrink: 1, marginRight: 10 },
});
