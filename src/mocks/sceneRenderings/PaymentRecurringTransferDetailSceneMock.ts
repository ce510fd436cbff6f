/*
 * Demo labels for the details of a recurring transfer, reused for a second scene that shows a
 * repeating pension. The four suffixed exports are one object, while the pension export is a
 * separate object built from DK.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';

export const PaymentRecurringTransferDetailSceneMockDK: SceneRendering = {
  id: SceneType.PAYMENT_RECURRING_TRANSFER_DETAIL,
  type: SceneType.PAYMENT_RECURRING_TRANSFER_DETAIL,
  contextModel: {
    sceneTitle: 'Detaljer',
    recurringTransferHeader: 'Fast overførsel',
    fromAccount: 'Fra konto',
    lastPaymentDate: 'Sidste betaling',
    messageToReceiver: 'Tekst til modtager',
    nextPaymentDate: 'Næste betaling',
    ownText: 'Egen tekst',
    paymentFrequency: 'Hyppighed',
    receiver: 'Modtager',
    createdDate: 'Oprettet',
    originalAmount: 'Oprindeligt beløb',
  },
};
export const PaymentRecurringTransferDetailSceneMockFO = PaymentRecurringTransferDetailSceneMockDK;
export const PaymentRecurringTransferDetailSceneMockNO = PaymentRecurringTransferDetailSceneMockDK;
export const PaymentRecurringTransferDetailSceneMockSE = PaymentRecurringTransferDetailSceneMockDK;

/**
 * The new id and type follow the spread so that they replace the DK values. contextModel is
 * carried over by reference, so editing a label or the title above changes the pension scene too.
 */
export const PaymentRepeatingPensionDetailSceneMock: SceneRendering = {
  ...PaymentRecurringTransferDetailSceneMockDK,
  id: SceneType.PAYMENT_REPEATING_PENSION_DETAIL,
  type: SceneType.PAYMENT_REPEATING_PENSION_DETAIL,
};
