/*
 * Demo texts for the currency selection scene, mainly the alert shown before a transfer in another
 * currency continues. DK holds the content and the other exports reuse it.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * {{nationalCurrencyCode}} is kept as literal text; nothing here fills it in, so keep its spelling
 * when rewording.
 */
export const PaymentCurrencyMockDK: SceneRendering = {
  id: SceneType.PAYMENT_CURRENCY,
  type: SceneType.PAYMENT_CURRENCY,
  contextModel: {
    sceneTitle: 'Vælg valuta',
    otherCurrencyAlertTitle: 'Bemærk',
    otherCurrencyAlertMessageText:
      'Overførslen vil blive omregnet til {{nationalCurrencyCode}}, ellers skal du oprette en Udenlands overførsel - vil du fortsætte?',
    otherCurrencyAlertCancelButtonText: 'Nej',
    otherCurrencyAlertOkButtonText: 'Ja',
  },
  ...unusedSections,
};
export const PaymentCurrencyMockFO = PaymentCurrencyMockDK;
export const PaymentCurrencyMockNO = PaymentCurrencyMockDK;
export const PaymentCurrencyMockSE = PaymentCurrencyMockDK;
