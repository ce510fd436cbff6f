import { useEffect, useEffectEvent } from 'react';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { ValidationRuleType } from '~/content/dataContext/MandatoryFieldConfig';
import { useIntl } from '~/content/formatting/useIntl';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import { keepDigits } from '~/ui/components/form/text-input/keepDigits';
import { getValidationRuleLimit } from '~/ui/components/form/validation/getValidationRuleValue';
import { getMandatoryFormFieldKid } from '~/ui/scenes/payments/internal/getMandatoryFormFieldKid';
import { useAccountNumberCheck } from '~/ui/scenes/payments/internal/useAccountNumberCheck';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { usePaymentVerificationMandatoryFormFields } from '~/ui/scenes/payments/internal/usePaymentVerificationMandatoryFormFields';
import type { EditFuturePaymentFormProps } from './EditFuturePaymentFrame';
import {
  AmountAndAccountFields,
  BankDayField,
  type FuturePaymentFieldsProps,
  SingleTextField,
} from './FuturePaymentFields';
import { FuturePaymentForm } from './FuturePaymentForm';
import type { GiroPaymentFormValues } from './futurePaymentFormValues';

type Check = ReturnType<typeof useAccountNumberCheck>;

type ReceiverFieldProps = Pick<FuturePaymentFieldsProps, 'mandatoryFormFields'> & Check;

const GiroNumberField = ({ mandatoryFormFields, check, getResult }: ReceiverFieldProps) => {
  const { giroValidationErrorMessage } = usePaymentLabels();
  const { formatAccountNumber } = useIntl();
  const { getValue, setValue } = useFormValues();
  const giroNumber = getValue('giroNumber') as string | undefined;
  const isRefused = getResult(giroNumber)?.isValid === false;
  const mandatoryFieldConfig = getMandatoryField(mandatoryFormFields, 'giroNumber');
  const isWhole = (number: string) => {
    const { validationRules } = mandatoryFieldConfig;
    const length = getValidationRuleLimit(validationRules, ValidationRuleType.MaxLength);
    return length === undefined || number.length === length;
  };
  return (
    <SingleTextField
      id="giroNumber"
      mandatoryFieldConfig={mandatoryFieldConfig}
      keyboardType="number-pad"
      showClearButton
      inputFilter={keepDigits}
      formatValue={(number) => number && formatAccountNumber(number, false)}
      error={isRefused ? giroValidationErrorMessage : undefined}
      onChangeValue={(number) => {
        if (number !== giroNumber) {
          setValue('kid', undefined);
        }
        if (number && isWhole(number)) {
          void check(number);
        }
      }}
    />
  );
};

const KidField = ({ mandatoryFormFields, getResult }: Omit<ReceiverFieldProps, 'check'>) => {
  const { getValue } = useFormValues();
  const kidField = getMandatoryField(usePaymentVerificationMandatoryFormFields(), 'kid');
  const isKidRequired = getResult(getValue('giroNumber') as string | undefined)?.isKidRequired;
  return (
    <SingleTextField
      id="kid"
      mandatoryFieldConfig={{
        ...getMandatoryFormFieldKid(kidField, isKidRequired),
        label: getMandatoryField(mandatoryFormFields, 'kid').label,
      }}
      keyboardType="numbers-and-punctuation"
    />
  );
};

/** A payment may only go to a number that the bank has confirmed. */
export const EditFutureGiroPaymentNOForm = ({
  mandatoryFormFields,
  currencyCode,
  nonBankingDays,
  ...formProps
}: EditFuturePaymentFormProps<GiroPaymentFormValues>) => {
  const accountNumberCheck = useAccountNumberCheck();
  const { check, getResult } = accountNumberCheck;
  const { giroNumber } = formProps.initialValues;
  const checkInitialNumber = useEffectEvent(() => {
    if (giroNumber) {
      void check(giroNumber);
    }
  });
  useEffect(() => checkInitialNumber(), []);
  return (
    <FuturePaymentForm
      {...formProps}
      canSubmit={(values) => getResult(values.giroNumber)?.isValid === true}
    >
      <AmountAndAccountFields
        mandatoryFormFields={mandatoryFormFields}
        currencyCode={currencyCode}
      />
      <GiroNumberField mandatoryFormFields={mandatoryFormFields} {...accountNumberCheck} />
      <BankDayField
        id="paymentDate"
        mandatoryFormFields={mandatoryFormFields}
        nonBankingDays={nonBankingDays}
      />
      <KidField mandatoryFormFields={mandatoryFormFields} {...accountNumberCheck} />
      <SingleTextField
        id="transactionNoteSender"
        mandatoryFieldConfig={getMandatoryField(mandatoryFormFields, 'transactionNoteSender')}
        showClearButton
      />
    </FuturePaymentForm>
  );
};
