import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const CalculateLoanPlanOptionMockDK: SceneRendering = {
  id: SceneType.CALCULATE_LOAN_PLAN_OPTION,
  type: SceneType.CALCULATE_LOAN_PLAN_OPTION,
  contextModel: {},
};
export const CalculateLoanPlanOptionMockFO = CalculateLoanPlanOptionMockDK;
export const CalculateLoanPlanOptionMockNO = CalculateLoanPlanOptionMockDK;
export const CalculateLoanPlanOptionMockSE = CalculateLoanPlanOptionMockDK;
