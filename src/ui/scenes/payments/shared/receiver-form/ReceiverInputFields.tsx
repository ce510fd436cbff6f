import { Country } from '~/api/types/Country';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import {
  type MandatoryFieldConfig,
  ValidationRuleType,
} from '~/content/dataContext/MandatoryFieldConfig';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import { FieldTextInput } from '~/ui/components/form/fields/FieldTextInput';
import { keepDigits } from '~/ui/components/form/text-input/keepDigits';
import { getValidationRuleLimit } from '~/ui/components/form/validation/getValidationRuleValue';
import type { ColorPair } from '~/ui/components/theme/colorPairs';
import { useNextField } from '../useNextField';
import { ReceiverFormType } from './ReceiverFormType';

const testIds = obtainFunctionalTestElements(SceneType.PAYMENT_ROOT);
const DEFAULT_CLEARING_NUMBER_LENGTH = 4;

type Props = {
  mandatoryFormFields: Readonly<Record<string, MandatoryFieldConfig | undefined>>;
  receiverFormType: ReceiverFormType;
  saveRecieverValue: boolean;
  bankName: string;
  /** Takes the place of the bank's name. */
  clearingNumberError?: string;
  onRegComplete?: (clearingNumber: string) => unknown;
  removeShowClearingNumberError: () => void;
  loading: boolean;
  colorPairBrandVariation?: ColorPair;
};

/** The receiver's name, if there is to be one, and the account. */
export const ReceiverInputFields = ({
  mandatoryFormFields,
  receiverFormType,
  saveRecieverValue,
  bankName,
  clearingNumberError,
  onRegComplete,
  removeShowClearingNumberError,
  loading,
  colorPairBrandVariation,
}: Props) => {
  const { country, formatAccountNumber, formatClearingNumber } = useIntl();
  const { setValue } = useFormValues();
  const accountNumberField = useNextField();
  const hasName = receiverFormType !== ReceiverFormType.STANDARD || saveRecieverValue;
  const fieldProps = { editable: !loading, colorPairBrandVariation };
  const numberProps = { ...fieldProps, keyboardType: 'number-pad', showCounter: false } as const;
  const formatInactiveNumber = (value: string) => formatAccountNumber(value, false);

  const clearingNumberConfig = getMandatoryField(mandatoryFormFields, 'clearingNumber');
  const clearingNumberLength =
    getValidationRuleLimit(clearingNumberConfig.validationRules, ValidationRuleType.FixedLength) ??
    DEFAULT_CLEARING_NUMBER_LENGTH;

  const changeClearingNumber = (clearingNumber: string) => {
    if (clearingNumber.length === clearingNumberLength) {
      onRegComplete?.(clearingNumber);
    } else {
      removeShowClearingNumberError();
    }
  };

  return (
    <>
      {hasName && (
        <FieldTextInput
          {...fieldProps}
          id="name"
          testID={testIds.recipientTextField}
          mandatoryFieldConfig={getMandatoryField(mandatoryFormFields, 'name')}
          autoFocus
        />
      )}
      {country === Country.NO ? (
        <FieldTextInput
          {...numberProps}
          id="accountNumber"
          testID={testIds.accountTextField}
          mandatoryFieldConfig={getMandatoryField(mandatoryFormFields, 'giroNumberNO')}
          inputFilter={keepDigits}
          formatInactiveValue={formatInactiveNumber}
        />
      ) : (
        <>
          <FieldTextInput
            {...numberProps}
            id="clearingNumber"
            mandatoryFieldConfig={clearingNumberConfig}
            inputFilter={keepDigits}
            maxLength={clearingNumberLength}
            onChangeText={changeClearingNumber}
            onMaxLengthReached={accountNumberField.moveOn}
            // A whole account, pasted into the first field, fills both.
            onOverflow={(digits) => {
              setValue('accountNumber', digits);
              accountNumberField.keepText();
            }}
            formatInactiveValue={formatClearingNumber}
            informationText={clearingNumberError ?? bankName}
            autoFocus={!hasName}
          />
          <FieldTextInput
            {...numberProps}
            {...accountNumberField.inputProps}
            id="accountNumber"
            testID={testIds.accountTextField}
            mandatoryFieldConfig={getMandatoryField(mandatoryFormFields, 'accountNumber')}
            inputFilter={keepDigits}
            formatInactiveValue={formatInactiveNumber}
          />
        </>
      )}
    </>
  );
};
