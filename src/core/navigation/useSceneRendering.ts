import type { RootState } from '~/app/store/rootReducer';
import { useSelector } from '~/base/appStoreHooks';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import type { SceneRendering } from '~/content/dataContext/SceneRendering';

/** The entry named by the id counts, whatever its type; else the first one of the scene type. */
export const findSceneRendering = (
  scenes: readonly SceneRendering[],
  id: string | undefined,
  sceneType: string,
): SceneRendering | undefined =>
  (id ? scenes.find((rendering) => rendering.id === id) : undefined) ??
  scenes.find((rendering) => rendering.type === sceneType);

export const getSceneRenderingN5 = (
  sceneType: string,
  id: string | undefined,
  scenes: readonly SceneRendering[] | undefined,
) => scenes && findSceneRendering(scenes, id, sceneType);

/** What the content document says about a scene; nothing as long as no document is loaded. */
export const useSceneRendering = (sceneType: string, id?: string) =>
  useSelector((state: RootState) =>
    getSceneRenderingN5(
      sceneType,
      id,
      dataContextSelector.hasDataContext(state) ? dataContextSelector.scenes(state) : undefined,
    ),
  );
