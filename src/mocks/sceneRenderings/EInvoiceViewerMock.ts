import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const EInvoiceViewerMockDK: SceneRendering = {
  id: SceneType.EINVOICE_VIEWER,
  type: SceneType.EINVOICE_VIEWER,
  contextModel: {},
};
export const EInvoiceViewerMockFO = EInvoiceViewerMockDK;
export const EInvoiceViewerMockNO = EInvoiceViewerMockDK;
export const EInvoiceViewerMockSE = EInvoiceViewerMockDK;
