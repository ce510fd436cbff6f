import {
  type MandatoryFieldConfig,
  type ValidationRule,
  ValidationRuleType,
} from '~/content/dataContext/MandatoryFieldConfig';

export const field = (
  label: string,
  ...validationRules: ValidationRule[]
): MandatoryFieldConfig => ({
  label,
  validationRules,
});

const createRule =
  (type: ValidationRuleType, defaultPriority: number) =>
  (value: unknown, validationErrorLabel: string, priority = defaultPriority): ValidationRule => ({
    priority,
    type,
    value,
    validationErrorLabel,
  });

export const required = (validationErrorLabel: string) =>
  createRule(ValidationRuleType.Required, 1)(true, validationErrorLabel);

export const matches = createRule(ValidationRuleType.Regex, 1);
export const fixedLength = createRule(ValidationRuleType.FixedLength, 2);
export const maxLength = createRule(ValidationRuleType.MaxLength, 2);
export const minLength = createRule(ValidationRuleType.MinLength, 3);
export const minValue = createRule(ValidationRuleType.MinValue, 2);
export const maxValue = createRule(ValidationRuleType.MaxValue, 2);

export const onlyDigits = (validationErrorLabel: string, priority?: number) =>
  matches('^[0-9]*$', validationErrorLabel, priority);
