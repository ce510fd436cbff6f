import { SceneType } from '~/content/dataContext/SceneType';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useIgnoredBackKey } from '~/core/navigation/useSceneBackKey';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { CompanySelectorContainer } from './CompanySelectorContainer';
import { useCompanySelector } from './useCompanySelector';

const LoginCompanySelectorSceneContent = () => {
  const { companySelectorEntries, onCompanySelectorEntryPressHandler } = useCompanySelector();
  useIgnoredBackKey();
  return (
    <SceneBackground navHeaderTop testID="LoginCompanySelectorScene">
      <CompanySelectorContainer
        entries={companySelectorEntries}
        onEntryPress={(entry) => onCompanySelectorEntryPressHandler(entry)}
      />
    </SceneBackground>
  );
};

/** A step of the login, which goes on with the choice. */
export const LoginCompanySelectorScene = sceneConnect(LoginCompanySelectorSceneContent, {
  sceneType: SceneType.LOGIN_COMPANY_SELECTOR,
});
