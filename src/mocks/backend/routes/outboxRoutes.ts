import { notificationsCountResponse } from '~/mocks/stubs/actionCentre/notificationsCountResponse';
import { viewScanAndPayResponse } from '~/mocks/stubs/scanAndPay/viewerResponses';
import {
  bulkApproveDraftsResponse,
  publishDraftsResponse,
} from '~/mocks/stubs/signing/draftResponses';
import { getOutboxBundleReceiptResponse } from '~/mocks/stubs/signing/getOutboxBundleReceiptResponse';
import { deletePaymentItems } from '../computedReplies';
import type { MockRoute } from '../MockRoute';
import { each, fixed, unwritten } from '../stubReplies';

export const outboxRoutes: readonly MockRoute[] = [
  ['POST', 'LIST_PAYMENT_ITEMS', unwritten('listPaymentItemsResponse')],
  ['GET', 'GET_PAYMENT_ITEM', unwritten('paymentItemDetailsStub')],
  ['POST', 'PUBLISH_DRAFTS', fixed(() => publishDraftsResponse())],
  ['POST', 'BULK_APPROVE_DRAFTS', fixed(() => bulkApproveDraftsResponse())],
  ['POST', 'DELETE_PAYMENT_ITEM', deletePaymentItems],
  ['GET', 'GET_OUTBOX_BUNDLE_RECEIPT', each(() => getOutboxBundleReceiptResponse)],
  ['GET', 'VIEW_SCAN_AND_PAY', fixed(() => viewScanAndPayResponse())],
  ['POST', 'NOTIFICATIONS_COUNT', each(() => notificationsCountResponse), { delay: 2500 }],
];
