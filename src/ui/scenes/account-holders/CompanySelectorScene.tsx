import type { CompanySelectorEntry } from '~/app/accountHolders/companySelectorEntries';
import { useCompanySelector } from '~/app/accountHolders/useCompanySelector';
import { NO_ACTION_ERROR_CONFIG } from '~/app/errors/errorConfigs';
import { useDispatchError } from '~/app/errors/useDispatchError';
import { useGlobalActivity } from '~/app/globalActivity/useGlobalActivity';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { SceneType } from '~/ui/navigation5/SceneType';
import { sceneConnect } from '~/ui/navigation5/sceneConnect';
import { useAppNavigation } from '~/ui/navigation5/useAppNavigation';
import { CompanySelectorContainer } from './CompanySelectorContainer';

const ACTIVITY_ID = 'CompanySelector';

const CompanySelectorSceneContent = () => {
  const {
    companySelectorEntries,
    selectedCompanySelectorEntry,
    onCompanySelectorEntryPressHandler,
  } = useCompanySelector();
  const { startGlobalActivity, stopGlobalActivity } = useGlobalActivity();
  const { navigateGoBack } = useAppNavigation();
  const dispatchError = useDispatchError();

  const closeCompanySelector = async (entry: CompanySelectorEntry) => {
    await startGlobalActivity(ACTIVITY_ID);
    try {
      await onCompanySelectorEntryPressHandler(entry, true);
      navigateGoBack();
    } catch (error) {
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
    }
    await stopGlobalActivity(ACTIVITY_ID);
  };

  return (
    <SceneBackground navHeaderTop testID="companySelectorScene">
      <CompanySelectorContainer
        entries={companySelectorEntries}
        selectedEntry={selectedCompanySelectorEntry}
        onEntryPress={closeCompanySelector}
      />
    </SceneBackground>
  );
};

/** For whom do you want to act from now on? */
export const CompanySelectorScene = sceneConnect(CompanySelectorSceneContent, {
  sceneType: SceneType.COMPANY_SELECTOR,
});
