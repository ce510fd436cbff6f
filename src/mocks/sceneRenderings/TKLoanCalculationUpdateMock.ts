import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const TKLoanCalculationUpdateMockDK: SceneRendering = {
  id: SceneType.TK_LOAN_CALCULATION_UPDATE,
  type: SceneType.TK_LOAN_CALCULATION_UPDATE,
  contextModel: {},
};
export const TKLoanCalculationUpdateMockFO = TKLoanCalculationUpdateMockDK;
export const TKLoanCalculationUpdateMockNO = TKLoanCalculationUpdateMockDK;
export const TKLoanCalculationUpdateMockSE = TKLoanCalculationUpdateMockDK;
