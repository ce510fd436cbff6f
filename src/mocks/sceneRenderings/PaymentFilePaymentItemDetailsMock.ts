import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PaymentFilePaymentItemDetailsMockDK: SceneRendering = {
  id: SceneType.PAYMENT_FILE_PAYMENT_ITEM_DETAILS,
  type: SceneType.PAYMENT_FILE_PAYMENT_ITEM_DETAILS,
  contextModel: {},
};
export const PaymentFilePaymentItemDetailsMockFO = PaymentFilePaymentItemDetailsMockDK;
export const PaymentFilePaymentItemDetailsMockNO = PaymentFilePaymentItemDetailsMockDK;
export const PaymentFilePaymentItemDetailsMockSE = PaymentFilePaymentItemDetailsMockDK;
