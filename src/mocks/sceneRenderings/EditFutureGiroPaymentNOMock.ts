import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field, maxLength, minLength, onlyDigits } from '~/mocks/sceneRenderings/kit/formFields';
import { futurePaymentFields, mandatoryRule } from './kit/futurePaymentFields';

export const EditFutureGiroPaymentNOMockDK: SceneRendering = {
  id: SceneType.EDIT_FUTURE_GIRO_PAYMENT_NO,
  type: SceneType.EDIT_FUTURE_GIRO_PAYMENT_NO,
  contextModel: {
    sceneTitle: 'Redigér betaling',
    submitFormButtonTitle: 'Gem',
    mandatoryFormFields: {
      amount: futurePaymentFields.amount,
      fromAccount: futurePaymentFields.fromAccount,
      giroNumber: field(
        'Modtager',
        mandatoryRule,
        onlyDigits('Only numbers', 2),
        minLength(11, 'Required length is 11 characters without dots'),
        maxLength(11, 'Required length is 11 characters without dots', 4),
      ),
      paymentDate: futurePaymentFields.transferDate,
      kid: field('KID'),
      transactionNoteReceiver: futurePaymentFields.transactionNoteReceiver,
      transactionNoteSender: futurePaymentFields.transactionNoteSender,
    },
  },
};
export const EditFutureGiroPaymentNOMockFO = EditFutureGiroPaymentNOMockDK;
export const EditFutureGiroPaymentNOMockNO = EditFutureGiroPaymentNOMockDK;
export const EditFutureGiroPaymentNOMockSE = EditFutureGiroPaymentNOMockDK;
