import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { futurePaymentFields } from './kit/futurePaymentFields';

export const EditFutureAvtaleGiroPaymentMockDK: SceneRendering = {
  id: SceneType.EDIT_FUTURE_AVTALEGIRO_PAYMENT,
  type: SceneType.EDIT_FUTURE_AVTALEGIRO_PAYMENT,
  contextModel: {
    sceneTitle: 'Redigér betaling',
    submitFormButtonTitle: 'Gem',
    mandatoryFormFields: {
      amount: futurePaymentFields.amount,
      fromAccount: futurePaymentFields.fromAccount,
      transferDate: futurePaymentFields.transferDate,
      transactionNoteSender: futurePaymentFields.transactionNoteSender,
    },
  },
};
export const EditFutureAvtaleGiroPaymentMockFO = EditFutureAvtaleGiroPaymentMockDK;
export const EditFutureAvtaleGiroPaymentMockNO = EditFutureAvtaleGiroPaymentMockDK;
export const EditFutureAvtaleGiroPaymentMockSE = EditFutureAvtaleGiroPaymentMockDK;
