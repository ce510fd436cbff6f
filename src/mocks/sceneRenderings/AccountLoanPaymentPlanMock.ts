import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const AccountLoanPaymentPlanMockDK: SceneRendering = {
  id: SceneType.ACCOUNT_LOAN_PAYMENT_PLAN,
  type: SceneType.ACCOUNT_LOAN_PAYMENT_PLAN,
  contextModel: {},
};
export const AccountLoanPaymentPlanMockFO = AccountLoanPaymentPlanMockDK;
export const AccountLoanPaymentPlanMockNO = AccountLoanPaymentPlanMockDK;
export const AccountLoanPaymentPlanMockSE = AccountLoanPaymentPlanMockDK;
