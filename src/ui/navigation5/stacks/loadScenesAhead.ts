import type { SceneType } from '~/content/dataContext/SceneType';
import { sceneRoutes } from './sceneRoutes';

/** Loads what a customer is likely to open next. A scene that doesn't come now loads at its visit. */
export const loadScenesAhead = (...sceneTypes: readonly SceneType[]) => {
  for (const sceneType of sceneTypes) {
    sceneRoutes[sceneType]?.load().catch(() => undefined);
  }
};
