import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PskInsuranceDetailsMockDK: SceneRendering = {
  id: SceneType.PSK_INSURANCE_DETAILS,
  type: SceneType.PSK_INSURANCE_DETAILS,
  contextModel: {},
};
export const PskInsuranceDetailsMockFO = PskInsuranceDetailsMockDK;
export const PskInsuranceDetailsMockNO = PskInsuranceDetailsMockDK;
export const PskInsuranceDetailsMockSE = PskInsuranceDetailsMockDK;
