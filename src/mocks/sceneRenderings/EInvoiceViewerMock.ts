import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';

export const EInvoiceViewerMockDK: SceneRendering = {
  id: SceneType.EINVOICE_VIEWER,
  type: SceneType.EINVOICE_VIEWER,
  contextModel: {
    sceneTitle: 'Detaljer',
    errorModalTitleText: 'Fakturaen kan ikke vises',
    errorModalMessageText: 'Detaljerne kunne ikke åbnes. Prøv igen senere.',
    errorModalAcceptButtonLabel: 'OK',
  },
};
export const EInvoiceViewerMockFO = EInvoiceViewerMockDK;
export const EInvoiceViewerMockNO = EInvoiceViewerMockDK;
export const EInvoiceViewerMockSE = EInvoiceViewerMockDK;
