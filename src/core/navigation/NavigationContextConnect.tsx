import type { ReactNode } from 'react';
import { SceneRenderingContext } from '~/content/labels/SceneRenderingContext';
import { useSceneRendering } from './useSceneRendering';

type Props = { sceneType: string; id?: string; children?: ReactNode };

/** Gives a scene's labels to what the navigator draws outside the scene, such as its title. */
export const NavigationContextConnect = ({ sceneType, id, children }: Props) => (
  <SceneRenderingContext value={useSceneRendering(sceneType, id)?.id}>
    {children}
  </SceneRenderingContext>
);
