import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const ServicesSceneMockDK: SceneRendering = {
  id: SceneType.SERVICES,
  type: SceneType.SERVICES,
  contextModel: {},
};
export const ServicesSceneMockFO = ServicesSceneMockDK;
export const ServicesSceneMockNO = ServicesSceneMockDK;
export const ServicesSceneMockSE = ServicesSceneMockDK;
