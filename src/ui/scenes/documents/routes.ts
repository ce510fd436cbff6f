import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const documentsRoutes: SceneRoutes = {
  [SceneType.DOCUMENT_VIEWER]: {
    shownAs: 'sheet',
    load: () => import('./viewer/DocumentViewerScene').then((m) => m.DocumentViewerScene),
  },
  [SceneType.EINVOICE_VIEWER]: {
    shownAs: 'sheet',
    load: () => import('./e-invoice/EInvoiceViewerScene').then((m) => m.EInvoiceViewerScene),
  },
  [SceneType.DOCUMENT]: {
    shownAs: 'page',
    load: () => import('./signing-cases/DocumentScene').then((m) => m.DocumentScene),
  },
  [SceneType.DOCUMENT_HUB_SPOKE]: {
    shownAs: 'sheet',
    load: () =>
      import('./signing-cases/DocumentHubSpokeScene').then((m) => m.DocumentHubSpokeScene),
  },
  [SceneType.DOCUMENT_SIGNING]: {
    shownAs: 'overlay',
    load: () => import('./signing/DocumentSigningScene').then((m) => m.DocumentSigningScene),
  },
  [SceneType.DOCUMENT_SIGNING_HUB_SPOKE]: {
    shownAs: 'sheet',
    load: () =>
      import('./signing/DocumentSigningHubSpokeScene').then((m) => m.DocumentSigningHubSpokeScene),
  },
  [SceneType.DOCUMENT_ARCHIVE]: {
    shownAs: 'page',
    load: () => import('./archive/DocumentArchiveScene').then((m) => m.DocumentArchiveScene),
  },
};
