import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const TKShareLoanCalculationMockDK: SceneRendering = {
  id: SceneType.TK_SHARE_LOAN_CALCULATION,
  type: SceneType.TK_SHARE_LOAN_CALCULATION,
  contextModel: {},
};
export const TKShareLoanCalculationMockFO = TKShareLoanCalculationMockDK;
export const TKShareLoanCalculationMockNO = TKShareLoanCalculationMockDK;
export const TKShareLoanCalculationMockSE = TKShareLoanCalculationMockDK;
