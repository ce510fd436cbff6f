import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const EInvoiceBulkApproveMockDK: SceneRendering = {
  id: SceneType.E_INVOICE_BULK_APPROVE,
  type: SceneType.E_INVOICE_BULK_APPROVE,
  contextModel: {},
};
export const EInvoiceBulkApproveMockFO = EInvoiceBulkApproveMockDK;
export const EInvoiceBulkApproveMockNO = EInvoiceBulkApproveMockDK;
export const EInvoiceBulkApproveMockSE = EInvoiceBulkApproveMockDK;
