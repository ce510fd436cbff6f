import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const CalculateLoanPlanMockDK: SceneRendering = {
  id: SceneType.CALCULATE_LOAN_PLAN,
  type: SceneType.CALCULATE_LOAN_PLAN,
  contextModel: {},
};
export const CalculateLoanPlanMockFO = CalculateLoanPlanMockDK;
export const CalculateLoanPlanMockNO = CalculateLoanPlanMockDK;
export const CalculateLoanPlanMockSE = CalculateLoanPlanMockDK;
