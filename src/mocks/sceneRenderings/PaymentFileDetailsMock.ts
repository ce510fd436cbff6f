import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PaymentFileDetailsMockDK: SceneRendering = {
  id: SceneType.PAYMENT_FILE_DETAILS,
  type: SceneType.PAYMENT_FILE_DETAILS,
  contextModel: {},
};
export const PaymentFileDetailsMockFO = PaymentFileDetailsMockDK;
export const PaymentFileDetailsMockNO = PaymentFileDetailsMockDK;
export const PaymentFileDetailsMockSE = PaymentFileDetailsMockDK;
