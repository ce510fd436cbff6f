import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const PaymentCardsOverviewSceneMockDK: SceneRendering = {
  id: SceneType.PAYMENT_CARDS_OVERVIEW_SCENE,
  type: SceneType.PAYMENT_CARDS_OVERVIEW_SCENE,
  contextModel: {},
};
export const PaymentCardsOverviewSceneMockFO = PaymentCardsOverviewSceneMockDK;
export const PaymentCardsOverviewSceneMockNO = PaymentCardsOverviewSceneMockDK;
export const PaymentCardsOverviewSceneMockSE = PaymentCardsOverviewSceneMockDK;
