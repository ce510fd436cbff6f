import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const SecurityDetailsMockDK: SceneRendering = {
  id: SceneType.SECURITY_DETAILS,
  type: SceneType.SECURITY_DETAILS,
  contextModel: {},
};
export const SecurityDetailsMockFO = SecurityDetailsMockDK;
export const SecurityDetailsMockNO = SecurityDetailsMockDK;
export const SecurityDetailsMockSE = SecurityDetailsMockDK;
