import { useContext } from 'react';
import type { RootState } from '~/app/store/rootReducer';
import { useSelector } from '~/base/appStoreHooks';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import type { SceneType } from '~/content/dataContext/SceneType';
import { SceneRenderingContext } from './SceneRenderingContext';

type LabelsOf<Declared extends string | object> = [Declared] extends [string]
  ? Record<Declared, string>
  : Declared;

const noLabels = {};

/**
 * The labels of the surrounding scene, or of the scene named, and the labels that all scenes share.
 * A screen declares what it reads: label keys, or a record where some values are no texts.
 *
 *     const { labels } = useLabelProvider<'sceneTitle' | 'acceptButtonLabel'>();
 *     const { labels } = useLabelProvider<{ sceneTitle: string; slides: Slide[] }>(SceneType.X);
 */
export const useLabelProvider = <Declared extends string | object = string>(
  sceneType?: SceneType,
) => {
  const renderingId = useContext(SceneRenderingContext);
  const contextLookup = useSelector(dataContextSelector.contextLookup);
  const generalLabels = useSelector(dataContextSelector.generalLabels);
  const namedScene = useSelector((state: RootState) =>
    sceneType ? dataContextSelector.sceneRenderingByType(state, sceneType) : undefined,
  );
  const rendering = namedScene ?? (renderingId ? contextLookup[renderingId] : undefined);
  const labels = (rendering?.contextModel ?? noLabels) as LabelsOf<Declared>;
  return { labels, generalLabels };
};
