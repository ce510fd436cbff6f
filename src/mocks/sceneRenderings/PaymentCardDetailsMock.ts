import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PaymentCardDetailsMockDK: SceneRendering = {
  id: SceneType.PAYMENT_CARD_DETAILS,
  type: SceneType.PAYMENT_CARD_DETAILS,
  contextModel: {},
};
export const PaymentCardDetailsMockFO = PaymentCardDetailsMockDK;
export const PaymentCardDetailsMockNO = PaymentCardDetailsMockDK;
export const PaymentCardDetailsMockSE = PaymentCardDetailsMockDK;
