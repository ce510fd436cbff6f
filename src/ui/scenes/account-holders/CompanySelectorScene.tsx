import { SceneType } from '~/content/dataContext/SceneType';
import type { CompanySelectorEntry } from '~/core/accountHolders/companySelectorEntries';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedSceneView } from '~/ui/components/placeholders/FailedSceneView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { CompanySelectorContainer } from './CompanySelectorContainer';
import { useCompanySelector } from './useCompanySelector';

const ACTIVITY_ID = 'CompanySelector';

const CompanySelectorSceneContent = () => {
  const {
    companySelectorEntries,
    selectedCompanySelectorEntry,
    onCompanySelectorEntryPressHandler,
    isLoading,
    error,
  } = useCompanySelector();
  const { startGlobalActivity, stopGlobalActivity } = useGlobalActivity();
  const closeScene = useSceneAnswer();
  const dispatchError = useDispatchError();

  const closeCompanySelector = async (entry: CompanySelectorEntry) => {
    await startGlobalActivity(ACTIVITY_ID);
    try {
      await onCompanySelectorEntryPressHandler(entry, true);
      closeScene();
    } catch (error) {
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
    }
    await stopGlobalActivity(ACTIVITY_ID);
  };

  return (
    <SceneBackground navHeaderTop testID="companySelectorScene">
      <LoadView loading={isLoading}>
        {error ? (
          <FailedSceneView error={error} />
        ) : (
          <CompanySelectorContainer
            entries={companySelectorEntries}
            selectedEntry={selectedCompanySelectorEntry}
            onEntryPress={closeCompanySelector}
          />
        )}
      </LoadView>
    </SceneBackground>
  );
};

/** For whom do you want to act from now on? */
export const CompanySelectorScene = sceneConnect(CompanySelectorSceneContent, {
  sceneType: SceneType.COMPANY_SELECTOR,
});
