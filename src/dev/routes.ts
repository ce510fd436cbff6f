import type { StackNavigationOptions } from '@react-navigation/stack';
import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

const devThemeExplorerScreenOptions: StackNavigationOptions = { headerLeft: () => null };

export const devRoutes: SceneRoutes = {
  [SceneType.DEV_SANDBOX]: {
    shownAs: 'page',
    load: () => import('./sandbox/DevSandboxScene').then((m) => m.DevSandboxScene),
  },
  [SceneType.DEV_THEME_EXPLORER]: {
    shownAs: 'overlay',
    load: () => import('./theme/DevThemeExplorer').then((m) => m.DevThemeExplorer),
    options: devThemeExplorerScreenOptions,
  },
  [SceneType.DEV_COLOR_INPUT]: {
    shownAs: 'overlay',
    load: () => import('./theme/color-input/DevColorInputScene').then((m) => m.DevColorInputScene),
  },
};
