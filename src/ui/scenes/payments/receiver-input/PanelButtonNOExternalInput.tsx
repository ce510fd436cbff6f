import { useState } from 'react';
import type { ValidateAccountNumberResult } from '~/api/types/accounts';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import {
  type MandatoryFieldConfig,
  ValidationRuleType,
} from '~/content/dataContext/MandatoryFieldConfig';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { getSwitchStandardColorConfigation } from '~/ui/components/buttons/switchColors';
import { Form } from '~/ui/components/form/adapter/Form';
import { FieldTextInput } from '~/ui/components/form/fields/FieldTextInput';
import { KeyboardFormLayout } from '~/ui/components/form/keyboard/KeyboardFormLayout';
import { keepDigits } from '~/ui/components/form/text-input/keepDigits';
import { getValidationRuleLimit } from '~/ui/components/form/validation/getValidationRuleValue';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { SavePaymentReceiverSwitch } from '../internal/receiver-input/SavePaymentReceiverSwitch';
import { useAccountNumberCheck } from '../internal/useAccountNumberCheck';
import { usePaymentLabels } from '../internal/usePaymentLabels';
import type { ExternalInputPayload } from '../shared/receiver-input/ExternalInputPayload';
import { useAccountNumberMandatoryFields } from '../shared/useAccountNumberMandatoryFields';

const testIds = obtainFunctionalTestElements(SceneType.PAYMENT_ROOT);

type FormValues = { giroNumberNO?: string; name?: string };

const getNumberLength = ({ validationRules }: MandatoryFieldConfig) =>
  getValidationRuleLimit(validationRules, ValidationRuleType.MaxLength);

const useColors = (isAgreement: boolean) => {
  const { payment } = colorScheme.commonColors;
  const { mute1 } = colorScheme.mutedColors;
  return isAgreement
    ? { colorPair: mute1, barColor: mute1.bg.color }
    : { colorPair: payment, barColor: payment.bg.variation3 };
};

/** A Norwegian account, which the bank has to confirm before money may go to it. */
export const PanelButtonNOExternalInput = ({
  accountNumber,
  name,
  onSubmit,
  paymentAgreementFlow = false,
  editFuturePaymentMode = false,
  validateAccountNumberResult,
}: ExternalInputPayload) => {
  const { externalInputSubmit, giroValidationErrorMessage } = usePaymentLabels();
  const fields = useAccountNumberMandatoryFields();
  const numberConfig = getMandatoryField(fields, 'giroNumberNO');
  const numberLength = getNumberLength(numberConfig);
  const { formatAccountNumber } = useIntl();
  const [initialValues] = useState<FormValues>({ giroNumberNO: accountNumber, name });
  const [isSaved, setIsSaved] = useState(Boolean(name));
  const { check, isChecking, getResult } = useAccountNumberCheck(
    accountNumber,
    validateAccountNumberResult,
  );
  const answer = useSceneAnswer();
  const { colorPair, barColor } = useColors(paymentAgreementFlow);
  const fieldProps = { colorPairBrandVariation: colorPair, showClearButton: true };

  const isAcceptable = ({ isValid, isKidRequired }: ValidateAccountNumberResult) =>
    isValid && !(editFuturePaymentMode && isKidRequired);

  const submit = (values: FormValues) => {
    const result = getResult(values.giroNumberNO);
    answer(() =>
      onSubmit?.({
        accountNumber: values.giroNumberNO,
        ...(isSaved && { name: values.name }),
        accountNumberInformationName: result?.name ?? '',
        validateAccountNumberResult: result,
      }),
    );
  };

  return (
    <Form<FormValues> initialValues={initialValues} onSubmit={submit}>
      {({ form, handleSubmit, values, hasValidationErrors }) => {
        const result = getResult(values.giroNumberNO);
        const isRefused = result !== undefined && !isAcceptable(result);
        return (
          <KeyboardFormLayout
            submitButtonLabel={externalInputSubmit}
            onSubmitPress={handleSubmit}
            isSubmitDisabled={hasValidationErrors || isChecking || !result || isRefused}
            loading={isChecking}
            colorPairBrandVariation={colorPair}
            barColor={barColor}
          >
            {isSaved && (
              <FieldTextInput
                {...fieldProps}
                id="name"
                testID={testIds.recipientTextField}
                mandatoryFieldConfig={getMandatoryField(fields, 'name')}
              />
            )}
            <FieldTextInput
              {...fieldProps}
              id="giroNumberNO"
              testID={testIds.accountTextField}
              mandatoryFieldConfig={numberConfig}
              keyboardType="number-pad"
              showCounter={false}
              inputFilter={keepDigits}
              maxLength={numberLength}
              onChangeText={(number) => {
                if (number.length === numberLength) {
                  void check(number);
                }
              }}
              formatInactiveValue={(number) =>
                number.length === numberLength ? formatAccountNumber(number, false) : number
              }
              error={isRefused ? giroValidationErrorMessage : undefined}
              informationText={hasValidationErrors || isChecking ? undefined : result?.name}
              autoFocus
            />
            {!paymentAgreementFlow && (
              <SavePaymentReceiverSwitch
                value={isSaved}
                onPress={(value) => {
                  setIsSaved(value);
                  if (value) {
                    form.change('name', undefined);
                  }
                }}
                textColor={colorPair.fg.color}
                colorConfig={getSwitchStandardColorConfigation(colorScheme.commonColors.payment)}
              />
            )}
          </KeyboardFormLayout>
        );
      }}
    </Form>
  );
};
