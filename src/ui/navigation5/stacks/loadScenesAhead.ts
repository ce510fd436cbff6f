import type { SceneType } from '~/content/dataContext/SceneType';
import { loadAhead } from '~/ui/components/loading/createLazyComponent';
import { sceneRoutes } from './sceneRoutes';

/** For scenes that a customer is likely to open next. */
export const loadScenesAhead = (...sceneTypes: readonly SceneType[]) => {
  for (const sceneType of sceneTypes) {
    const load = sceneRoutes[sceneType]?.load;
    if (load) {
      loadAhead(load);
    }
  }
};
