import type { GiroTypeDK } from '~/api/types/enums';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import {
  type MandatoryFieldConfig,
  type MandatoryFormFields,
  type ValidationRule,
  ValidationRuleType,
} from '~/content/dataContext/MandatoryFieldConfig';
import getGiroFieldConfig from '~/content/formatting/getGiroFieldConfig';
import { compileWithNumber } from '~/content/labels/labelTemplates';
import type { PaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';

const limit = (
  type: 'minLength' | 'maxLength',
  value: number,
  priority: number,
  label: string,
): ValidationRule => ({
  type,
  value,
  priority,
  validationErrorLabel: compileWithNumber(label, { number: String(value) }),
});

/** The bank's rules for a slip's numbers, and those of the slip's type. */
export const addCreditorRules = (
  { label, validationRules }: MandatoryFieldConfig,
  giroType: GiroTypeDK,
  labels: PaymentLabels,
): MandatoryFieldConfig => {
  const { minLength, maxLength, validFirstLetter } = getGiroFieldConfig(giroType).creditorId;
  return {
    label,
    validationRules: [
      ...validationRules,
      limit('maxLength', maxLength, 2, labels.giroCreditorMaxLengthLabel),
      limit('minLength', minLength, 1, labels.giroCreditorMinLengthLabel),
      {
        type: ValidationRuleType.CustomFunction,
        value: validFirstLetter,
        priority: 3,
        validationErrorLabel: labels.giroCreditorInvalidLabel,
      },
    ],
  };
};

export const addDebitorRules = (
  { label, validationRules }: MandatoryFieldConfig,
  giroType: GiroTypeDK,
  labels: PaymentLabels,
): MandatoryFieldConfig => {
  const { debitorId } = getGiroFieldConfig(giroType);
  return {
    label,
    validationRules: debitorId
      ? [
          ...validationRules,
          limit('maxLength', debitorId.maxLength, 1, labels.giroDebitorMaxLengthLabel),
        ]
      : validationRules,
  };
};

/**
 * Of a payment to come, the slip can't be changed: what the bank left out of it must not keep the customer
 * from changing the rest.
 */
export const getSlipField = (
  fields: MandatoryFormFields,
  id: string,
  isEdit: boolean,
): MandatoryFieldConfig => {
  const field = getMandatoryField(fields, id);
  return isEdit ? { ...field, validationRules: [] } : field;
};
