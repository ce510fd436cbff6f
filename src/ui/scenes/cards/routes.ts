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
  [SceneType.REORDER_CARD]: {
    load: () => import('./reorder/ReorderCardScene').then((m) => m.ReorderCardScene),
  },
  [SceneType.ORDER_CARD]: {
    load: () => import('./order/OrderCardScene').then((m) => m.OrderCardScene),
  },
  [SceneType.ORDER_CARD_SELECT_PRODUCT]: {
    load: () =>
      import('./order/OrderCardSelectProductScene').then((m) => m.OrderCardSelectProductScene),
  },
};
