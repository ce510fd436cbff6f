import type { ValidateForeignTransferResponse } from '~/api/types/foreignTransfers';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import {
  type MandatoryFieldConfig,
  ValidationRuleType,
} from '~/content/dataContext/MandatoryFieldConfig';
import { SceneType } from '~/content/dataContext/SceneType';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { isMissingValue } from './foreignFormSections';

/** Labels and rules of the transfer's fields, by the bank's names for them. */
export const useForeignTransferMandatoryFields = () => {
  const fields = useSelectorWithParams(
    dataContextSelector.mandatoryFieldsByType,
    SceneType.FOREIGN_TRANSFER,
  );
  return (key: string): MandatoryFieldConfig => getMandatoryField(fields, key);
};

/** Beside the rules of the content, a field must be filled in if the bank has missed it. */
export const useGetForeignMandatoryValidatedFieldPv2 = ({
  errors,
}: ValidateForeignTransferResponse) => {
  const getField = useForeignTransferMandatoryFields();
  const { labels } = useLabelProvider<{ errorMappings?: readonly LabelMapping[] }>(
    SceneType.FOREIGN_TRANSFER,
  );
  return (key: string): MandatoryFieldConfig => {
    const config = getField(key);
    const error = errors?.find(({ field }) => field === key);
    if (!error || !isMissingValue(error)) {
      return config;
    }
    const required = {
      priority: 1,
      type: ValidationRuleType.Required,
      value: true,
      validationErrorLabel: getLabelMapping(labels.errorMappings, error.code),
    };
    return { ...config, validationRules: [...config.validationRules, required] };
  };
};
