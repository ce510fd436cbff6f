import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const documentsRoutes: SceneRoutes = {
  [SceneType.DOCUMENT_VIEWER]: {
    load: () => import('./viewer/DocumentViewerScene').then((m) => m.DocumentViewerScene),
  },
  [SceneType.EINVOICE_VIEWER]: {
    load: () => import('./e-invoice/EInvoiceViewerScene').then((m) => m.EInvoiceViewerScene),
  },
};
