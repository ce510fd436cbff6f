import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PskInsuranceCoverageDetailsMockDK: SceneRendering = {
  id: SceneType.PSK_INSURANCE_COVERAGE_DETAILS,
  type: SceneType.PSK_INSURANCE_COVERAGE_DETAILS,
  contextModel: {},
};
export const PskInsuranceCoverageDetailsMockFO = PskInsuranceCoverageDetailsMockDK;
export const PskInsuranceCoverageDetailsMockNO = PskInsuranceCoverageDetailsMockDK;
export const PskInsuranceCoverageDetailsMockSE = PskInsuranceCoverageDetailsMockDK;
