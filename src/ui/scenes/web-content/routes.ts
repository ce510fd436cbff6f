import { payloadTitleOptions } from '~/ui/navigation5/header/payloadTitleOptions';
import { SceneType } from '~/ui/navigation5/SceneType';
import type { SceneRoutes } from '~/ui/navigation5/stacks/SceneRoute';

export const webContentRoutes: SceneRoutes = {
  [SceneType.WEBVIEW_CONTENT]: {
    load: () => import('./WebviewContentScene').then((m) => m.WebviewContentScene),
    options: payloadTitleOptions,
  },
  [SceneType.WEBVIEW_CONTENT_HUB_SPOKE]: {
    load: () => import('./WebviewContentHubSpokeScene').then((m) => m.WebviewContentHubSpokeScene),
  },
};
