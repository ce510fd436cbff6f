import {
  type ValidationRule,
  ValidationRuleType,
} from '~/content/dataContext/MandatoryFieldConfig';

/** The parameter of the first rule of a kind. */
export const getValidationRuleValue = (
  validationRules: readonly ValidationRule[],
  ruleType: ValidationRuleType,
): unknown => validationRules.find(({ type }) => type === ruleType)?.value;

export const getValidationRuleLimit = (
  validationRules: readonly ValidationRule[],
  ruleType: ValidationRuleType,
): number | undefined => {
  const limit = getValidationRuleValue(validationRules, ruleType);
  return limit === undefined ? undefined : Number(limit);
};

const textRules: readonly string[] = [
  ValidationRuleType.Regex,
  ValidationRuleType.FixedLength,
  ValidationRuleType.MinLength,
  ValidationRuleType.MaxLength,
];

/** Banks also say what the typed text of an amount looks like. The number that is kept could never meet that. */
export const getNumberRules = (validationRules: readonly ValidationRule[]) =>
  validationRules.filter(({ type }) => !textRules.includes(type));

/** Whether the field's title gets an asterisk. */
export const isFieldRequired = (validationRules: readonly ValidationRule[]) =>
  Boolean(getValidationRuleValue(validationRules, ValidationRuleType.Required));
