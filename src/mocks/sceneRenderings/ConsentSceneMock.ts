import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const ConsentSceneMockDK: SceneRendering = {
  id: SceneType.GIVE_CONSENT,
  type: SceneType.GIVE_CONSENT,
  contextModel: {},
};
export const ConsentSceneMockFO = ConsentSceneMockDK;
export const ConsentSceneMockNO = ConsentSceneMockDK;
export const ConsentSceneMockSE = ConsentSceneMockDK;
