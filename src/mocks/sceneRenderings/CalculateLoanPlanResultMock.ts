import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const CalculateLoanPlanResultMockDK: SceneRendering = {
  id: SceneType.CALCULATE_LOAN_PLAN_RESULT,
  type: SceneType.CALCULATE_LOAN_PLAN_RESULT,
  contextModel: {},
};
export const CalculateLoanPlanResultMockFO = CalculateLoanPlanResultMockDK;
export const CalculateLoanPlanResultMockNO = CalculateLoanPlanResultMockDK;
export const CalculateLoanPlanResultMockSE = CalculateLoanPlanResultMockDK;
