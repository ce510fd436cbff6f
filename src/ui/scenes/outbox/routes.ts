import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const outboxRoutes: SceneRoutes = {
  [SceneType.ACTION_CENTER_ENTRY]: {
    shownAs: 'page',
    load: () =>
      import('./action-center/ActionCenterEntryScene').then((m) => m.ActionCenterEntryScene),
  },
  [SceneType.ACTION_CENTER]: {
    shownAs: 'page',
    load: () => import('./action-center/ActionCenterScene').then((m) => m.ActionCenterScene),
  },
  [SceneType.OUTBOX_PAYMENT]: {
    shownAs: 'page',
    load: () => import('./outbox/OutboxPaymentScene').then((m) => m.OutboxPaymentScene),
  },
  [SceneType.OUTBOX_PAYMENT_APPROVE_SCENE]: {
    shownAs: 'sheet',
    load: () =>
      import('./approval/OutboxPaymentApproveScene').then((m) => m.OutboxPaymentApproveScene),
  },
  [SceneType.OUTBOX_PAYMENT_ITEM_DETAILS]: {
    shownAs: 'sheet',
    load: () =>
      import('./item-details/OutboxPaymentItemDetailsScene').then(
        (m) => m.OutboxPaymentItemDetailsScene,
      ),
  },
  [SceneType.OUTBOX_PAYMENT_INSTANT_ACTION]: {
    shownAs: 'sheet',
    load: () =>
      import('./instant-action/OutboxPaymentInstantActionScene').then(
        (m) => m.OutboxPaymentInstantActionScene,
      ),
  },
  [SceneType.E_INVOICE_BULK_APPROVE]: {
    shownAs: 'sheet',
    load: () =>
      import('./e-invoice-approval/EInvoiceBulkApproveScene').then(
        (m) => m.EInvoiceBulkApproveScene,
      ),
  },
  [SceneType.PAYMENT_FILES]: {
    shownAs: 'page',
    load: () => import('./payment-files/PaymentFilesScene').then((m) => m.PaymentFilesScene),
  },
  [SceneType.PAYMENT_FILE_DETAILS]: {
    shownAs: 'overlay',
    load: () =>
      import('./payment-files/PaymentFileDetailsScene').then((m) => m.PaymentFileDetailsScene),
  },
  [SceneType.PAYMENT_FILES_APPROVE]: {
    shownAs: 'overlay',
    load: () =>
      import('./payment-files/PaymentFilesApproveScene').then((m) => m.PaymentFilesApproveScene),
  },
  [SceneType.PAYMENT_FILE_PAYMENT_ITEM_DETAILS]: {
    shownAs: 'sheet',
    load: () =>
      import('./payment-files/PaymentFilePaymentItemDetailsScene').then(
        (m) => m.PaymentFilePaymentItemDetailsScene,
      ),
  },
};
