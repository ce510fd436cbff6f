import type { ComponentType } from 'react';
import { assertExists } from '~/base/assertExists';
import type { SceneType } from '~/content/dataContext/SceneType';
import { TarnErrorBoundary } from '~/core/errors/TarnErrorBoundary';
import { InAppStore } from '~/core/extensions/InAppStore';
import { createLazyComponent } from '~/ui/components/loading/createLazyComponent';
import { SceneLoading } from './SceneLoading';
import { sceneRoutes } from './sceneRoutes';

const makeSceneComponent = (sceneType: SceneType): ComponentType => {
  const { load } = assertExists(sceneRoutes[sceneType], `No feature offers ${sceneType}`);
  const Scene = createLazyComponent(load, <SceneLoading />);
  return (props: object) => (
    <InAppStore>
      <TarnErrorBoundary>
        <Scene {...props} />
      </TarnErrorBoundary>
    </InAppStore>
  );
};

const components: { [Type in SceneType]?: ComponentType } = {};

/** The component that stands for a scene in every navigator; the scene loads at its first visit. */
export const getSceneComponent = (sceneType: SceneType): ComponentType => {
  components[sceneType] ??= makeSceneComponent(sceneType);
  return components[sceneType];
};
