import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import { useRuledField } from '../adapter/useRuledField';

type Props = { id: string; mandatoryFieldConfig: MandatoryFieldConfig };

/** Draws nothing: the form validates and submits a field that is edited on another screen. */
export const FieldStandIn = ({ id, mandatoryFieldConfig }: Props) => {
  useRuledField(id, mandatoryFieldConfig.validationRules);
  return null;
};
