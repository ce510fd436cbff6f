import {
  type MandatoryFieldConfig,
  ValidationRuleType,
} from '~/content/dataContext/MandatoryFieldConfig';
import { getValidationRuleLimit } from '~/ui/components/form/validation/getValidationRuleValue';

/** An emptied field gives the bank's text back, as far as there is room for it. */
export const getTextToSave = (
  enteredText: string | undefined,
  bankText: string,
  { validationRules }: MandatoryFieldConfig,
) =>
  enteredText ||
  bankText.slice(0, getValidationRuleLimit(validationRules, ValidationRuleType.MaxLength));
