import buildEnvironment from '~/base/config/buildEnvironment';
import { DevelopmentUI } from '~/base/config/DevelopmentUI';
import { getAppVersionBuild } from '~/base/config/deviceInfo';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { TextPlain } from '~/ui/components/text/TextPlain';

/** The way to what the bank's support asks for. */
export const AppVersion = () => {
  const { navigateRequest } = useAppNavigation();
  const versionInfoSceneButtonPress = () => navigateRequest(SceneProcedures.versionInfoScene());
  return (
    <>
      <ButtonShy
        title={`App version: ${getAppVersionBuild()}`}
        onPress={versionInfoSceneButtonPress}
      />
      <DevelopmentUI>
        <TextPlain text={buildEnvironment.BRANCH_NAME} fontSize={11} defaultTextAlign="center" />
      </DevelopmentUI>
    </>
  );
};
