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
  [SceneType.OUTBOX_PAYMENT_ITEM_DETAILS]: {
    load: () =>
      import('./item-details/OutboxPaymentItemDetailsScene').then(
        (m) => m.OutboxPaymentItemDetailsScene,
      ),
  },
  [SceneType.OUTBOX_PAYMENT_INSTANT_ACTION]: {
    load: () =>
      import('./instant-action/OutboxPaymentInstantActionScene').then(
        (m) => m.OutboxPaymentInstantActionScene,
      ),
  },
  [SceneType.E_INVOICE_BULK_APPROVE]: {
    load: () =>
      import('./e-invoice-approval/EInvoiceBulkApproveScene').then(
        (m) => m.EInvoiceBulkApproveScene,
      ),
  },
  [SceneType.PAYMENT_FILES]: {
    load: () => import('./payment-files/PaymentFilesScene').then((m) => m.PaymentFilesScene),
  },
  [SceneType.PAYMENT_FILE_DETAILS]: {
    load: () =>
      import('./payment-files/PaymentFileDetailsScene').then((m) => m.PaymentFileDetailsScene),
  },
  [SceneType.PAYMENT_FILES_APPROVE]: {
    load: () =>
      import('./payment-files/PaymentFilesApproveScene').then((m) => m.PaymentFilesApproveScene),
  },
  [SceneType.PAYMENT_FILE_PAYMENT_ITEM_DETAILS]: {
    load: () =>
      import('./payment-files/PaymentFilePaymentItemDetailsScene').then(
        (m) => m.PaymentFilePaymentItemDetailsScene,
      ),
  },
};
