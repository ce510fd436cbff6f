import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const EditFutureAvtaleGiroPaymentMockDK: SceneRendering = {
  id: SceneType.EDIT_FUTURE_AVTALEGIRO_PAYMENT,
  type: SceneType.EDIT_FUTURE_AVTALEGIRO_PAYMENT,
  contextModel: {},
};
export const EditFutureAvtaleGiroPaymentMockFO = EditFutureAvtaleGiroPaymentMockDK;
export const EditFutureAvtaleGiroPaymentMockNO = EditFutureAvtaleGiroPaymentMockDK;
export const EditFutureAvtaleGiroPaymentMockSE = EditFutureAvtaleGiroPaymentMockDK;
