import { useSelectorWithParams } from '~/app/helpers/useSelectorWithParams';
import { assertExistsAll } from '~/app/store/assertExists';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/ui/navigation5/SceneType';

export const useMandatoryFormFields = () => {
  const { protectedAccount, coverageAccounts } = useSelectorWithParams(
    dataContextSelector.mandatoryFieldsByType,
    SceneType.OVERDRAFT_AGREEMENT,
  );
  return assertExistsAll({ protectedAccount, coverageAccounts });
};
