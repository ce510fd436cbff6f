import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { SceneType } from '~/ui/navigation5/SceneType';
import { sceneConnect } from '~/ui/navigation5/sceneConnect';
import { VersionInfo } from './VersionInfo';

export const VersionInfoScene = sceneConnect(
  () => (
    <SceneBackground navHeaderTop navTabBottom>
      <VersionInfo />
    </SceneBackground>
  ),
  { sceneType: SceneType.VERSION_INFO },
);
