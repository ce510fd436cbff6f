import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const documentsRoutes: SceneRoutes = {
  [SceneType.DOCUMENT_VIEWER]: {
    load: () => import('./viewer/DocumentViewerScene').then((m) => m.DocumentViewerScene),
  },
  [SceneType.EINVOICE_VIEWER]: {
    load: () => import('./e-invoice/EInvoiceViewerScene').then((m) => m.EInvoiceViewerScene),
  },
  [SceneType.DOCUMENT]: {
    load: () => import('./signing-cases/DocumentScene').then((m) => m.DocumentScene),
  },
  [SceneType.DOCUMENT_HUB_SPOKE]: {
    load: () =>
      import('./signing-cases/DocumentHubSpokeScene').then((m) => m.DocumentHubSpokeScene),
  },
  [SceneType.DOCUMENT_SIGNING]: {
    load: () => import('./signing/DocumentSigningScene').then((m) => m.DocumentSigningScene),
  },
  [SceneType.DOCUMENT_SIGNING_HUB_SPOKE]: {
    load: () =>
      import('./signing/DocumentSigningHubSpokeScene').then((m) => m.DocumentSigningHubSpokeScene),
  },
  [SceneType.DOCUMENT_ARCHIVE]: {
    load: () => import('./archive/DocumentArchiveScene').then((m) => m.DocumentArchiveScene),
  },
};
