import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const TKLoanCalculationResultMockDK: SceneRendering = {
  id: SceneType.TK_LOAN_CALCULATION_RESULT,
  type: SceneType.TK_LOAN_CALCULATION_RESULT,
  contextModel: {},
};
export const TKLoanCalculationResultMockFO = TKLoanCalculationResultMockDK;
export const TKLoanCalculationResultMockNO = TKLoanCalculationResultMockDK;
export const TKLoanCalculationResultMockSE = TKLoanCalculationResultMockDK;
