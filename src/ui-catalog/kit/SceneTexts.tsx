import type { ReactNode } from 'react';
import { SceneRenderingContext } from '~/content/labels/SceneRenderingContext';
import { useSceneRendering } from '~/core/navigation/useSceneRendering';

/** Samples that read the texts of their scene find them in here. */
export const SceneTexts = ({ of, children }: { of: string; children: ReactNode }) => (
  <SceneRenderingContext value={useSceneRendering(of)?.id}>{children}</SceneRenderingContext>
);
