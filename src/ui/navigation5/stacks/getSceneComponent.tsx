import { type RouteProp, useRoute } from '@react-navigation/native';
import { type ComponentType, lazy, Suspense } from 'react';
import { TarnErrorBoundary } from '~/app/errors/TarnErrorBoundary';
import type { SceneType } from '~/ui/navigation5/SceneType';
import { SceneLoading } from './SceneLoading';
import { sceneRoutes } from './sceneRoutes';

const Placeholder = () => {
  const { name, params } = useRoute<RouteProp<Record<string, object | undefined>>>();
  return <ScenePlaceholder sceneType={name} params={params} />;
};
const ScenePlaceholder = lazy(() =>
  import('~/dev/sceneList/ScenePlaceholder').then((module) => ({
    default: module.ScenePlaceholder,
  })),
);

const load = async (sceneType: SceneType) => {
  const route = sceneRoutes[sceneType];
  if (!route) {
    return Placeholder;
  }
  // One lost packet is no reason to show an error.
  return route.load().catch(() => route.load());
};

const makeSceneComponent = (sceneType: SceneType): ComponentType => {
  const Scene = lazy(async () => ({ default: await load(sceneType) }));
  return (props: object) => (
    <TarnErrorBoundary>
      <Suspense fallback={<SceneLoading />}>
        <Scene {...props} />
      </Suspense>
    </TarnErrorBoundary>
  );
};

const components: { [Type in SceneType]?: ComponentType } = {};

/** The component that stands for a scene in every navigator; the scene loads at its first visit. */
export const getSceneComponent = (sceneType: SceneType): ComponentType => {
  components[sceneType] ??= makeSceneComponent(sceneType);
  return components[sceneType];
};
