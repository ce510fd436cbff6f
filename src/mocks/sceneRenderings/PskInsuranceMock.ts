import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PskInsuranceMockDK: SceneRendering = {
  id: SceneType.PSK_INSURANCE,
  type: SceneType.PSK_INSURANCE,
  contextModel: {},
};
export const PskInsuranceMockFO = PskInsuranceMockDK;
export const PskInsuranceMockNO = PskInsuranceMockDK;
export const PskInsuranceMockSE = PskInsuranceMockDK;
