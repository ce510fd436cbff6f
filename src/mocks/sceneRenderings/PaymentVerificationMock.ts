import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PaymentVerificationMockDK: SceneRendering = {
  id: SceneType.PAYMENT_VERIFICATION,
  type: SceneType.PAYMENT_VERIFICATION,
  contextModel: {},
};
export const PaymentVerificationMockFO = PaymentVerificationMockDK;
export const PaymentVerificationMockNO = PaymentVerificationMockDK;
export const PaymentVerificationMockSE = PaymentVerificationMockDK;
