import {
  type ValidationRule,
  ValidationRuleType,
} from '~/content/dataContext/MandatoryFieldConfig';
import { validationChecks } from './validationChecks';

const rulesForAbsentValues: readonly string[] = [
  ValidationRuleType.Required,
  ValidationRuleType.EqualsField,
];

const getPriority = ({ priority }: ValidationRule) => priority ?? Number.POSITIVE_INFINITY;

const byPriority = (a: ValidationRule, b: ValidationRule) =>
  getPriority(a) === getPriority(b) ? 0 : getPriority(a) - getPriority(b);

/**
 * Makes one validator of a field's rules: it gives the text of the first rule that fails. Rules other
 * than "required" leave a field alone that has no value, unless `checkAbsentValues` is set.
 */
export const composeValidators = (
  validationRules: readonly ValidationRule[],
  checkAbsentValues = false,
) => {
  const rules = [...validationRules].sort(byPriority);

  return (value: unknown, values?: object): string | undefined => {
    const failed = rules.find(({ type, value: parameter, validationErrorLabel }) => {
      const isChecked =
        checkAbsentValues || value !== undefined || rulesForAbsentValues.includes(type);
      const check = validationChecks.get(type);
      return validationErrorLabel && isChecked && check && !check(value, parameter, values);
    });
    return failed?.validationErrorLabel;
  };
};
