import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const SecurityTransactionDetailsSceneMockDK: SceneRendering = {
  id: SceneType.SECURITY_TRANSACTION_DETAILS,
  type: SceneType.SECURITY_TRANSACTION_DETAILS,
  contextModel: {},
};
export const SecurityTransactionDetailsSceneMockFO = SecurityTransactionDetailsSceneMockDK;
export const SecurityTransactionDetailsSceneMockNO = SecurityTransactionDetailsSceneMockDK;
export const SecurityTransactionDetailsSceneMockSE = SecurityTransactionDetailsSceneMockDK;
