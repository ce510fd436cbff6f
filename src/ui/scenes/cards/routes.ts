import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';
import { paymentCardsOverviewSceneNavigationOptions } from './overview/paymentCardsOverviewSceneNavigationOptions';

export const cardsRoutes: SceneRoutes = {
  [SceneType.PAYMENT_CARDS_OVERVIEW_SCENE]: {
    load: () =>
      import('./overview/PaymentCardsOverviewScene').then((m) => m.PaymentCardsOverviewScene),
    menuTabOptions: paymentCardsOverviewSceneNavigationOptions,
  },
  [SceneType.PAYMENT_CARD_DETAILS]: {
    load: () => import('./details/PaymentCardDetailsScene').then((m) => m.PaymentCardDetailsScene),
  },
  [SceneType.GET_PAYMENT_CARD_PIN]: {
    load: () => import('./pin/GetPaymentCardPinScene').then((m) => m.GetPaymentCardPinScene),
  },
};
