import { assertExists } from '~/base/assertExists';
import type { SceneType } from '~/content/dataContext/SceneType';
import { SceneErrorBoundary } from '~/core/errors/SceneErrorBoundary';
import { InAppStore } from '~/core/extensions/InAppStore';
import { createLazyComponent } from '~/ui/components/loading/createLazyComponent';
import { SceneLoading } from './SceneLoading';
import { sceneRoutes } from './sceneRoutes';

const makeSceneComponent = (sceneType: SceneType) => {
  const { load, options } = assertExists(sceneRoutes[sceneType], `No feature offers ${sceneType}`);
  const Scene = createLazyComponent(load, <SceneLoading />);
  return Object.assign(
    (props: object) => (
      <InAppStore>
        <SceneErrorBoundary>
          <Scene {...props} />
        </SceneErrorBoundary>
      </InAppStore>
    ),
    { sceneType, navigationOptions: options },
  );
};

type SceneComponent = ReturnType<typeof makeSceneComponent>;

const components: { [Type in SceneType]?: SceneComponent } = {};

/** The component that stands for a scene in every navigator; the scene loads at its first visit. */
export const getSceneComponent = (sceneType: SceneType): SceneComponent => {
  components[sceneType] ??= makeSceneComponent(sceneType);
  return components[sceneType];
};
