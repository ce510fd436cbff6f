import buildEnvironment from '~/app/config/buildEnvironment';
import { DevelopmentUI } from '~/app/config/DevelopmentUI';
import { getAppVersionBuild } from '~/app/config/deviceInfo';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { SceneProcedures } from '~/ui/navigation5/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/ui/navigation5/useAppNavigation';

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
