import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const AccountLoanDetailsMockDK: SceneRendering = {
  id: SceneType.ACCOUNT_LOAN_DETAILS,
  type: SceneType.ACCOUNT_LOAN_DETAILS,
  contextModel: {},
};
export const AccountLoanDetailsMockFO = AccountLoanDetailsMockDK;
export const AccountLoanDetailsMockNO = AccountLoanDetailsMockDK;
export const AccountLoanDetailsMockSE = AccountLoanDetailsMockDK;
