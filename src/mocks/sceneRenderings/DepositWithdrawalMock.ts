import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const DepositWithdrawalMockDK: SceneRendering = {
  id: SceneType.DEPOSIT_WITHDRAWAL,
  type: SceneType.DEPOSIT_WITHDRAWAL,
  contextModel: {},
};
export const DepositWithdrawalMockFO = DepositWithdrawalMockDK;
export const DepositWithdrawalMockNO = DepositWithdrawalMockDK;
export const DepositWithdrawalMockSE = DepositWithdrawalMockDK;
