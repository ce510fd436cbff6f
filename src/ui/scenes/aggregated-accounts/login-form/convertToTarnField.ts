import type { TinkProviderField } from '~/api/types/tink';
import {
  InputType,
  type MandatoryFieldConfig,
  type ValidationRule,
  ValidationRuleType,
} from '~/content/dataContext/MandatoryFieldConfig';

/** An input of another bank's login, as the app's own form fields take it. */
export const convertToTarnField = (
  field: TinkProviderField,
  requiredMessage: string,
): MandatoryFieldConfig => {
  const { name, description, hint, selectOptions, sensitive, maxLength, pattern } = field;
  const required: ValidationRule = {
    type: ValidationRuleType.Required,
    priority: 1,
    validationErrorLabel: requiredMessage,
    value: true,
  };
  const common = { id: name, placeholder: hint ?? '' };
  if (selectOptions?.length) {
    return {
      ...common,
      label: description,
      type: InputType.Select,
      validationRules: [required],
      options: selectOptions.map(({ text, value }) => ({ label: text, value })),
    };
  }
  const validationErrorLabel = field.patternError ?? '';
  const rules: ValidationRule[] = [required];
  if (maxLength) {
    const type = ValidationRuleType.MaxLength;
    rules.push({ type, priority: 1, validationErrorLabel, value: maxLength });
  }
  if (pattern) {
    const type = ValidationRuleType.Regex;
    rules.push({ type, priority: 2, validationErrorLabel, value: pattern });
  }
  return {
    ...common,
    label: description ?? '',
    type: sensitive ? InputType.Password : InputType.Text,
    validationRules: rules,
  };
};
