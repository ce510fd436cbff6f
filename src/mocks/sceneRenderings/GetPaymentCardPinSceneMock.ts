import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const GetPaymentCardPinSceneMockDK: SceneRendering = {
  id: SceneType.GET_PAYMENT_CARD_PIN,
  type: SceneType.GET_PAYMENT_CARD_PIN,
  contextModel: {},
};
export const GetPaymentCardPinSceneMockFO = GetPaymentCardPinSceneMockDK;
export const GetPaymentCardPinSceneMockNO = GetPaymentCardPinSceneMockDK;
export const GetPaymentCardPinSceneMockSE = GetPaymentCardPinSceneMockDK;
