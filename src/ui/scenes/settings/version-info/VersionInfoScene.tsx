import { SceneType } from '~/content/dataContext/SceneType';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { VersionInfo } from './VersionInfo';

export const VersionInfoScene = sceneConnect(
  () => (
    <SceneBackground navHeaderTop navTabBottom>
      <VersionInfo />
    </SceneBackground>
  ),
  { sceneType: SceneType.VERSION_INFO },
);
