/*
 * Demo labels for the summary shown once a payment is approved, naming the accounts, amount,
 * currency, messages and date. The four exports are one object.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * Sender and recipient messages have separate labels, 'Egen tekst' and 'Tekst til modtager', so
 * the two stay distinguishable.
 */
export const PaymentSummaryMockDK: SceneRendering = {
  id: SceneType.PAYMENT_SUMMARY,
  type: SceneType.PAYMENT_SUMMARY,
  contextModel: {
    sceneTitle: 'Summary',
    paymentSuccessText: 'Betalingen er godkendt',
    fromAccountText: 'Fra konto',
    amountText: 'Beløb',
    currencyText: 'Currency',
    toAccountText: 'Til konto',
    senderMessageText: 'Egen tekst',
    recipientMessageText: 'Tekst til modtager',
    dateText: 'Dato',
  },
  ...unusedSections,
};
export const PaymentSummaryMockFO = PaymentSummaryMockDK;
export const PaymentSummaryMockNO = PaymentSummaryMockDK;
export const PaymentSummaryMockSE = PaymentSummaryMockDK;
