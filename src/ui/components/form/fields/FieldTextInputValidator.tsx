import type { BlurEvent, FocusEvent } from 'react-native';
import {
  type MandatoryFieldConfig,
  ValidationRuleType,
} from '~/content/dataContext/MandatoryFieldConfig';
import type { FieldValidator } from '../adapter/useFormField';
import { useRuledField } from '../adapter/useRuledField';
import { TextInputEntity, type TextInputEntityProps } from '../text-input/TextInputEntity';
import { getValidationRuleLimit } from '../validation/getValidationRuleValue';

export type FieldTextInputValidatorProps = Omit<
  TextInputEntityProps,
  'value' | 'label' | 'required' | 'counterMaxLength' | 'inactiveValue' | 'showInactiveValue'
> & {
  /** The name of the form's field. */
  id: string;
  mandatoryFieldConfig: MandatoryFieldConfig;
  /** Runs once the rules are met. */
  validate?: FieldValidator<string>;
  /** With a rule for a fixed length, `maxLength` limits the text instead. */
  overflowMaxLength?: boolean;
  showLabel?: boolean;
  /** The text shown while the field is valid and has no focus. */
  formatInactiveValue?: (value: string) => string;
  formatValueBeforeChange?: (text: string) => string;
};

/** A text field of the surrounding form. */
export const FieldTextInputValidator = ({
  id,
  mandatoryFieldConfig: { label, validationRules },
  validate,
  editable = true,
  maxLength,
  overflowMaxLength = false,
  showCounter = true,
  showLabel = true,
  formatInactiveValue,
  formatValueBeforeChange,
  onChangeText,
  onFocus,
  onBlur,
  error,
  ...inputProps
}: FieldTextInputValidatorProps) => {
  const field = useRuledField<string>(id, validationRules, { validate, isActive: editable });
  const fixedLength = getValidationRuleLimit(validationRules, ValidationRuleType.FixedLength);
  const lengthRule = getValidationRuleLimit(validationRules, ValidationRuleType.MaxLength);
  // Forms may start with a number in a text field.
  const value = String(field.value ?? '');

  return (
    <TextInputEntity
      accessibilityLabel={label}
      {...inputProps}
      label={showLabel ? label : undefined}
      required={field.isRequired}
      value={value}
      inactiveValue={field.isValid && value ? formatInactiveValue?.(value) : undefined}
      showInactiveValue={field.isValid}
      editable={editable}
      error={error ?? field.errorMessage}
      maxLength={overflowMaxLength ? maxLength : (fixedLength ?? maxLength)}
      showCounter={showCounter}
      counterMaxLength={lengthRule ?? fixedLength}
      onChangeText={(text) => {
        const newValue = formatValueBeforeChange ? formatValueBeforeChange(text) : text;
        onChangeText?.(newValue);
        // Rules leave absent texts alone: an optional field can be emptied again.
        field.change(newValue === '' ? undefined : newValue);
      }}
      onFocus={(event: FocusEvent) => {
        onFocus?.(event);
        field.focus();
      }}
      onBlur={(event: BlurEvent) => {
        onBlur?.(event);
        field.blur();
      }}
    />
  );
};
