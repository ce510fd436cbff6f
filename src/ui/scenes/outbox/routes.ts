import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const outboxRoutes: SceneRoutes = {
  [SceneType.ACTION_CENTER_ENTRY]: {
    load: () =>
      import('./action-center/ActionCenterEntryScene').then((m) => m.ActionCenterEntryScene),
  },
  [SceneType.ACTION_CENTER]: {
    load: () => import('./action-center/ActionCenterScene').then((m) => m.ActionCenterScene),
  },
  [SceneType.OUTBOX_PAYMENT]: {
    load: () => import('./outbox/OutboxPaymentScene').then((m) => m.OutboxPaymentScene),
  },
  [SceneType.OUTBOX_PAYMENT_APPROVE_SCENE]: {
    load: () =>
      import('./approval/OutboxPaymentApproveScene').then((m) => m.OutboxPaymentApproveScene),
  },
};
