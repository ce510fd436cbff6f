import type { ValidationRule } from '~/content/dataContext/MandatoryFieldConfig';
import { composeValidators } from '../validation/composeValidators';
import { getFieldErrorMessage } from '../validation/getFieldErrorMessage';
import { isFieldRequired } from '../validation/getValidationRuleValue';
import { type FieldValidator, useFormField } from './useFormField';

type Options<Value> = {
  /** Runs once the rules are met. */
  validate?: FieldValidator<Value>;
  /** An inactive field is always valid. */
  isActive?: boolean;
  /** On another screen, so that nobody is in the middle of it here: what is wrong with it is told at once. */
  isTypedElsewhere?: boolean;
};

/** A field of the surrounding form with the rules that the bank's content has for it. */
export const useRuledField = <Value>(
  name: string,
  validationRules: readonly ValidationRule[],
  { validate, isActive = true, isTypedElsewhere = false }: Options<Value> = {},
) => {
  const validateRules = composeValidators(validationRules);
  const { errorState, ...field } = useFormField<Value>(name, {
    validate: (value, values) =>
      isActive ? validateRules(value, values) || validate?.(value, values) : undefined,
    validationKey: isActive && JSON.stringify(validationRules),
  });
  const touched = errorState.touched || (isTypedElsewhere && Boolean(field.value));
  return {
    ...field,
    errorMessage: getFieldErrorMessage({ ...errorState, touched }),
    isRequired: isFieldRequired(validationRules),
  };
};
