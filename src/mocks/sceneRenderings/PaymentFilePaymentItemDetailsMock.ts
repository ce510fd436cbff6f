/*
 * Demo labels for a single payment inside a payment file, covering the accounts, amount, date and
 * messages as well as the status and reason fields. The four exports share one object.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * Status and reason each have a text label and a code label, so keep the pairs distinguishable
 * when rewording, as in 'Status' and 'Statuskode'.
 */
export const PaymentFilePaymentItemDetailsMockDK: SceneRendering = {
  id: SceneType.PAYMENT_FILE_PAYMENT_ITEM_DETAILS,
  type: SceneType.PAYMENT_FILE_PAYMENT_ITEM_DETAILS,
  contextModel: {
    sceneTitle: 'Betaling',
    amount: 'Beløb',
    fromAccount: 'Fra konto',
    toAccount: 'Til konto',
    ownText: 'Egen tekst',
    paymentDate: 'Betalingsdato',
    advisText: 'Lang meddelelse til modtager',
    creditorName: 'Modtager',
    reasonAdditionalInfo: 'Yderligere oplysninger',
    reasonCode: 'Årsagskode',
    status: 'Status',
    statusCode: 'Statuskode',
  },
  ...unusedSections,
};
export const PaymentFilePaymentItemDetailsMockFO = PaymentFilePaymentItemDetailsMockDK;
export const PaymentFilePaymentItemDetailsMockNO = PaymentFilePaymentItemDetailsMockDK;
export const PaymentFilePaymentItemDetailsMockSE = PaymentFilePaymentItemDetailsMockDK;
