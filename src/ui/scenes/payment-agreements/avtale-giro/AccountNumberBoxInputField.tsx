import { useState } from 'react';
import { useGiroNumberInformationNo } from '~/api/queries/payments/useGiroNumberInformationNo';
import type { ValidateAccountNumberResult } from '~/api/types/accounts';
import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import { useIntl } from '~/content/formatting/useIntl';
import { useRuledField } from '~/ui/components/form/adapter/useRuledField';
import { BoxInput } from '~/ui/components/form/box-inputs/BoxInput';
import { usePaymentExternalInput } from '~/ui/scenes/payments/shared/receiver-input/usePaymentExternalInput';

type Props = { mandatoryFieldConfig: MandatoryFieldConfig; disabled: boolean };

/** The creditor, by an account number that the bank knows. */
export const AccountNumberBoxInputField = ({ mandatoryFieldConfig, disabled }: Props) => {
  const { label, validationRules } = mandatoryFieldConfig;
  const { formatAccountNumber } = useIntl();
  const { openPaymentExternalInput } = usePaymentExternalInput();
  const {
    value: accountNumber,
    change,
    errorMessage,
  } = useRuledField<string>('accountNumber', validationRules, {
    isActive: !disabled,
    validate: (number) => (number ? undefined : label),
  });
  // What the bank said of the number: it need not be typed again to be kept.
  const [validateAccountNumberResult, setResult] = useState<ValidateAccountNumberResult>();
  const { data } = useGiroNumberInformationNo(accountNumber ? { accountNumber } : undefined);
  const typeNumber = async () => {
    const result = await openPaymentExternalInput({
      accountNumber,
      validateAccountNumberResult,
      paymentAgreementFlow: true,
      sceneTitle: label,
    });
    change(result.accountNumber);
    setResult(result.validateAccountNumberResult);
  };
  return (
    <BoxInput
      title={label}
      value={
        accountNumber && [formatAccountNumber(accountNumber), data?.accountNumberInformationName]
      }
      required={!disabled}
      error={errorMessage}
      disabled={disabled}
      onPress={typeNumber}
    />
  );
};
