import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PaymentOverviewSceneMockDK: SceneRendering = {
  id: SceneType.PAYMENT_OVERVIEW,
  type: SceneType.PAYMENT_OVERVIEW,
  contextModel: {},
};
export const PaymentOverviewSceneMockFO = PaymentOverviewSceneMockDK;
export const PaymentOverviewSceneMockNO = PaymentOverviewSceneMockDK;
export const PaymentOverviewSceneMockSE = PaymentOverviewSceneMockDK;
