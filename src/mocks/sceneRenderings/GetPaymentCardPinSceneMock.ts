/*
 * Holds the texts for showing a payment card's PIN, as one object under four names.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';

/**
 * The note under the button tells the user to hold it down, so the wording depends on a
 * press-and-hold control and must change if that gesture does.
 */
export const GetPaymentCardPinSceneMockDK: SceneRendering = {
  id: SceneType.GET_PAYMENT_CARD_PIN,
  type: SceneType.GET_PAYMENT_CARD_PIN,
  contextModel: {
    sceneTitle: 'Pinkode',
    pinDisplayBody: 'Del aldrig din pinkode med andre, og se den kun, hvor ingen kigger med.',
    showPinButton: 'Vis pinkode',
    showPinButtonNote: 'Hold knappen nede for at se pinkoden',
  },
};
export const GetPaymentCardPinSceneMockFO = GetPaymentCardPinSceneMockDK;
export const GetPaymentCardPinSceneMockNO = GetPaymentCardPinSceneMockDK;
export const GetPaymentCardPinSceneMockSE = GetPaymentCardPinSceneMockDK;
