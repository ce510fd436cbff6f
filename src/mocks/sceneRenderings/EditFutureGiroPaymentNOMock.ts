import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const EditFutureGiroPaymentNOMockDK: SceneRendering = {
  id: SceneType.EDIT_FUTURE_GIRO_PAYMENT_NO,
  type: SceneType.EDIT_FUTURE_GIRO_PAYMENT_NO,
  contextModel: {},
};
export const EditFutureGiroPaymentNOMockFO = EditFutureGiroPaymentNOMockDK;
export const EditFutureGiroPaymentNOMockNO = EditFutureGiroPaymentNOMockDK;
export const EditFutureGiroPaymentNOMockSE = EditFutureGiroPaymentNOMockDK;
