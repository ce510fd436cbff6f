import { useCompanySelector } from '~/app/accountHolders/useCompanySelector';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { SceneType } from '~/ui/navigation5/SceneType';
import { sceneConnect } from '~/ui/navigation5/sceneConnect';
import { useIgnoredBackKey } from '~/ui/navigation5/useIgnoredBackKey';
import { CompanySelectorContainer } from './CompanySelectorContainer';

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
