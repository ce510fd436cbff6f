import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PaymentCurrencyMockDK: SceneRendering = {
  id: SceneType.PAYMENT_CURRENCY,
  type: SceneType.PAYMENT_CURRENCY,
  contextModel: {},
};
export const PaymentCurrencyMockFO = PaymentCurrencyMockDK;
export const PaymentCurrencyMockNO = PaymentCurrencyMockDK;
export const PaymentCurrencyMockSE = PaymentCurrencyMockDK;
