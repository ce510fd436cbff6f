import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field } from '~/mocks/sceneRenderings/kit/formFields';
import { futurePaymentFields, mandatoryRule } from './kit/futurePaymentFields';

export const EditFutureMoneyTransferMockDK: SceneRendering = {
  id: SceneType.EDIT_FUTURE_MONEY_TRANSFER,
  type: SceneType.EDIT_FUTURE_MONEY_TRANSFER,
  contextModel: {
    sceneTitle: 'Redigér betaling',
    confirmationDialogAgreeTitle: 'Godkend',
    confirmationDialogCancelTitle: 'Annuller',
    confirmationDialogMessage:
      'Når du retter den kommende betaling, bliver den slettet, og en ny bliver oprettet i stedet.',
    confirmationDialogTitle: 'Advarsel',
    submitFormButtonTitle: 'Gem',
    mandatoryFormFields: {
      amount: futurePaymentFields.amount,
      creditor: futurePaymentFields.fromAccount,
      debitor: field('Modtagers konto', mandatoryRule),
      transferDate: futurePaymentFields.transferDate,
      transactionNoteReceiver: futurePaymentFields.transactionNoteReceiver,
      transactionNoteSender: futurePaymentFields.transactionNoteSender,
    },
  },
};
export const EditFutureMoneyTransferMockFO = EditFutureMoneyTransferMockDK;
export const EditFutureMoneyTransferMockNO = EditFutureMoneyTransferMockDK;
export const EditFutureMoneyTransferMockSE = EditFutureMoneyTransferMockDK;
