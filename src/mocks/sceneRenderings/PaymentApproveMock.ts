import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PaymentApproveMockDK: SceneRendering = {
  id: SceneType.PAYMENT_APPROVE,
  type: SceneType.PAYMENT_APPROVE,
  contextModel: {},
};
export const PaymentApproveMockFO = PaymentApproveMockDK;
export const PaymentApproveMockNO = PaymentApproveMockDK;
export const PaymentApproveMockSE = PaymentApproveMockDK;
