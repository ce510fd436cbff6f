/*
 * Identifies the consent list scene and gives it an empty contextModel, so no texts come from
 * here.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

/**
 * SceneType is imported from the navigation module here.
 */
export const ListConsentsSceneMockDK: SceneRendering = {
  id: SceneType.LIST_CONSENTS,
  type: SceneType.LIST_CONSENTS,
  contextModel: {},
};
export const ListConsentsSceneMockFO = ListConsentsSceneMockDK;
export const ListConsentsSceneMockNO = ListConsentsSceneMockDK;
export const ListConsentsSceneMockSE = ListConsentsSceneMockDK;
