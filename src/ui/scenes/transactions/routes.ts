import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const transactionsRoutes: SceneRoutes = {
  [SceneType.ACCOUNT_ACTIVITY_DETAILS]: {
    shownAs: 'overlay',
    load: () =>
      import('./details/AccountActivityDetailsScene').then((m) => m.AccountActivityDetailsScene),
  },
  [SceneType.ACCOUNT_ACTIVITY_GROUPED_PAYMENT_DETAILS]: {
    shownAs: 'page',
    load: () =>
      import('./grouped/AccountActivityGroupedPaymentDetailsScene').then(
        (m) => m.AccountActivityGroupedPaymentDetailsScene,
      ),
  },
  [SceneType.ACCOUNT_ACTIVITY_GROUPED_FUTURE_PAYMENT_DETAILS]: {
    shownAs: 'page',
    load: () =>
      import('./grouped/AccountActivityGroupedFuturePaymentDetailsScene').then(
        (m) => m.AccountActivityGroupedFuturePaymentDetailsScene,
      ),
  },
  [SceneType.EDIT_TRANSACTION_TEXT]: {
    shownAs: 'sheet',
    load: () =>
      import('./text-editing/EditTransactionTextScene').then((m) => m.EditTransactionTextScene),
  },
};
