import { assertExistsAll } from '~/base/assertExists';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';

export const useMandatoryFormFields = () => {
  const { protectedAccount, coverageAccounts } = useSelectorWithParams(
    dataContextSelector.mandatoryFieldsByType,
    SceneType.OVERDRAFT_AGREEMENT,
  );
  return assertExistsAll({ protectedAccount, coverageAccounts });
};
