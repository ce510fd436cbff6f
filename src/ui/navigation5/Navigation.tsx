import { lazy, Suspense } from 'react';

const SceneList = lazy(() =>
  import('~/dev/sceneList/SceneList').then(({ SceneList }) => ({ default: SceneList })),
);

export const Navigation = () => (
  <Suspense>
    <SceneList />
  </Suspense>
);
