import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';
import { paymentCardsOverviewSceneNavigationOptions } from './overview/paymentCardsOverviewSceneNavigationOptions';

export const cardsRoutes: SceneRoutes = {
  [SceneType.PAYMENT_CARDS_OVERVIEW_SCENE]: {
    shownAs: 'overlay',
    load: () =>
      import('./overview/PaymentCardsOverviewScene').then((m) => m.PaymentCardsOverviewScene),
    menuTabOptions: paymentCardsOverviewSceneNavigationOptions,
  },
  [SceneType.PAYMENT_CARD_DETAILS]: {
    shownAs: 'sheet',
    load: () => import('./details/PaymentCardDetailsScene').then((m) => m.PaymentCardDetailsScene),
  },
  [SceneType.GET_PAYMENT_CARD_PIN]: {
    shownAs: 'sheet',
    load: () => import('./pin/GetPaymentCardPinScene').then((m) => m.GetPaymentCardPinScene),
  },
  [SceneType.REORDER_CARD]: {
    shownAs: 'sheet',
    load: () => import('./reorder/ReorderCardScene').then((m) => m.ReorderCardScene),
  },
  [SceneType.ORDER_CARD]: {
    shownAs: 'overlay',
    load: () => import('./order/OrderCardScene').then((m) => m.OrderCardScene),
  },
  [SceneType.ORDER_CARD_SELECT_PRODUCT]: {
    shownAs: 'sheet',
    load: () =>
      import('./order/OrderCardSelectProductScene').then((m) => m.OrderCardSelectProductScene),
  },
};
