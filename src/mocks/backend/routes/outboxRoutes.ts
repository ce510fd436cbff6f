import { notificationsCountResponse } from '~/mocks/stubs/actionCentre/notificationsCountResponse';
import { viewScanAndPayResponse } from '~/mocks/stubs/scanAndPay/viewerResponses';
import { publishDraftsResponse } from '~/mocks/stubs/signing/draftResponses';
import { bulkApproveDrafts, getOutboxBundleReceipt } from '../approvalReplies';
import type { MockRoute } from '../MockRoute';
import { deletePaymentItems, getPaymentItem, listPaymentItems } from '../outboxReplies';
import { each, fixed } from '../stubReplies';

export const outboxRoutes: readonly MockRoute[] = [
  ['POST', 'LIST_PAYMENT_ITEMS', listPaymentItems],
  ['GET', 'GET_PAYMENT_ITEM', getPaymentItem],
  ['POST', 'PUBLISH_DRAFTS', fixed(() => publishDraftsResponse())],
  ['POST', 'BULK_APPROVE_DRAFTS', bulkApproveDrafts],
  ['POST', 'DELETE_PAYMENT_ITEM', deletePaymentItems],
  ['GET', 'GET_OUTBOX_BUNDLE_RECEIPT', getOutboxBundleReceipt],
  ['GET', 'VIEW_SCAN_AND_PAY', fixed(() => viewScanAndPayResponse())],
  ['POST', 'NOTIFICATIONS_COUNT', each(() => notificationsCountResponse), { delay: 2500 }],
];
