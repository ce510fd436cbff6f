/*
 * Maps three home scenes to the way each is shown, as a page, an overlay or a sheet, and to the
 * function that loads it.
 */
import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const homeRoutes: SceneRoutes = {
  [SceneType.HOME]: {
    shownAs: 'page',
    // The import stands inside a function, so that it starts only when the loader is called.
    load: () => import('./home-scene/HomeScene').then((m) => m.HomeScene),
    // The dashboard draws its own header, which moves with the list.
    options: { headerShown: false },
  },
  [SceneType.DASHBOARD_SETTINGS_MODULE_ACCOUNT]: {
    shownAs: 'overlay',
    load: () =>
      import('./account-settings/DashboardSettingsModuleAccountScene').then(
        (m) => m.DashboardSettingsModuleAccountScene,
      ),
  },
  [SceneType.MARKETING_OVERLAY]: {
    shownAs: 'sheet',
    load: () =>
      import('./marketing-overlay/MarketingOverlayScene').then((m) => m.MarketingOverlayScene),
  },
};
