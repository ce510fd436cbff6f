import { useFormState } from 'react-final-form';
import type { ValidateForeignTransferResponse } from '~/api/types/foreignTransfers';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import {
  type ForeignFormDescriptionKeys,
  hasSectionErrors,
  isRequiredSection,
} from '../foreignFormSections';

const subscription = { submitErrors: true };

/** Whether a row has to be filled in, and whether that was missed when the customer wanted to go on. */
export const useForeignSectionState = (
  response: ValidateForeignTransferResponse,
  section: ForeignFormDescriptionKeys,
) => {
  const { submitErrors } = useFormState({ subscription });
  const { labels } = useLabelProvider<'missingInformationErrorLabel'>(SceneType.FOREIGN_TRANSFER);
  return {
    required: isRequiredSection(response, section),
    error: hasSectionErrors(section, submitErrors)
      ? labels.missingInformationErrorLabel
      : undefined,
  };
};
