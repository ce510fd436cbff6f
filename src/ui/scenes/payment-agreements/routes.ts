import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const paymentAgreementsRoutes: SceneRoutes = {
  [SceneType.RECURRING_TRANSFER_RECIPIENT]: {
    load: () =>
      import('./recipient/RecurringTransferRecipientScene').then(
        (m) => m.RecurringTransferRecipientScene,
      ),
  },
  [SceneType.RECURRING_TRANSFER_ACCOUNT_NUMBER]: {
    load: () =>
      import('./recipient/RecurringTransferAccountNumberScene').then(
        (m) => m.RecurringTransferAccountNumberScene,
      ),
  },
};
