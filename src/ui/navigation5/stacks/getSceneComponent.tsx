import type { ComponentType } from 'react';
import type { SceneType } from '~/content/dataContext/SceneType';
import { TarnErrorBoundary } from '~/core/errors/TarnErrorBoundary';
import { createLazyComponent } from '~/ui/components/loading/createLazyComponent';
import { SceneLoading } from './SceneLoading';
import { sceneRoutes } from './sceneRoutes';

const load = async (sceneType: SceneType): Promise<ComponentType> =>
  (await sceneRoutes[sceneType]?.load?.()) ?? (await import('./UnwrittenScene')).UnwrittenScene;

const makeSceneComponent = (sceneType: SceneType): ComponentType => {
  const Scene = createLazyComponent(() => load(sceneType), <SceneLoading />);
  return (props: object) => (
    <TarnErrorBoundary>
      <Scene {...props} />
    </TarnErrorBoundary>
  );
};

const components: { [Type in SceneType]?: ComponentType } = {};

/** The component that stands for a scene in every navigator; the scene loads at its first visit. */
export const getSceneComponent = (sceneType: SceneType): ComponentType => {
  components[sceneType] ??= makeSceneComponent(sceneType);
  return components[sceneType];
};
