import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PaymentMockDK: SceneRendering = {
  id: SceneType.PAYMENT_V2,
  type: SceneType.PAYMENT_V2,
  contextModel: {},
};
export const PaymentMockFO = PaymentMockDK;
export const PaymentMockNO = PaymentMockDK;
export const PaymentMockSE = PaymentMockDK;
