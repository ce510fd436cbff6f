import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PaymentRootMockDK: SceneRendering = {
  id: 'PAYMENTS_SCENE',
  type: SceneType.PAYMENT_ROOT,
  contextModel: {},
};
export const PaymentRootMockFO = PaymentRootMockDK;
export const PaymentRootMockNO = PaymentRootMockDK;
export const PaymentRootMockSE = PaymentRootMockDK;
