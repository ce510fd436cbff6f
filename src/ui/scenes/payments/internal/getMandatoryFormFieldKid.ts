import {
  type MandatoryFieldConfig,
  ValidationRuleType,
} from '~/content/dataContext/MandatoryFieldConfig';

/** The content always asks for a KID, but not every receiver wants one. */
export const getMandatoryFormFieldKid = (
  kidField: MandatoryFieldConfig,
  isKidRequired: boolean | undefined,
): MandatoryFieldConfig =>
  isKidRequired
    ? kidField
    : {
        ...kidField,
        validationRules: kidField.validationRules.filter(
          ({ type }) => type !== ValidationRuleType.Required,
        ),
      };
