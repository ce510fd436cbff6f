import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';

/** Labels and rules of the fields in which a receiver is typed. */
export const useAccountNumberMandatoryFields = () =>
  useSelectorWithParams(dataContextSelector.mandatoryFieldsByType, SceneType.ACCOUNT_NUMBER);
