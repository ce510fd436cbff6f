import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';
import { payloadTitleOptions } from '~/ui/components/headers/payloadTitleOptions';

export const webContentRoutes: SceneRoutes = {
  [SceneType.WEBVIEW_CONTENT]: {
    shownAs: 'overlay',
    load: () => import('./WebviewContentScene').then((m) => m.WebviewContentScene),
    options: payloadTitleOptions,
  },
  [SceneType.WEBVIEW_CONTENT_HUB_SPOKE]: {
    shownAs: 'sheet',
    load: () => import('./WebviewContentHubSpokeScene').then((m) => m.WebviewContentHubSpokeScene),
  },
};
