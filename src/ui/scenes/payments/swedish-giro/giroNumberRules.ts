import { GiroSystemTypeSE } from '~/api/types/enums';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import type { MandatoryFormFields } from '~/content/dataContext/MandatoryFieldConfig';
import { SceneType } from '~/content/dataContext/SceneType';

/** Both systems have a field of their own, with rules of its own. */
export const getSelectedMandatoryFieldConfigSE = (
  fields: MandatoryFormFields,
  giroType?: GiroSystemTypeSE,
) => {
  const id = giroType === GiroSystemTypeSE.BANKGIRO ? 'bankGiroSe' : 'plusGiroSe';
  return { id, mandatoryFieldConfig: getMandatoryField(fields, id) } as const;
};

export const useGiroNumberField = (giroType?: GiroSystemTypeSE) =>
  getSelectedMandatoryFieldConfigSE(
    useSelectorWithParams(dataContextSelector.mandatoryFieldsByType, SceneType.SELECT_RECIPIENT),
    giroType,
  );
