import type { StackNavigationOptions } from '@react-navigation/stack';
import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

const devThemeExplorerScreenOptions: StackNavigationOptions = { headerLeft: () => null };

export const devRoutes: SceneRoutes = {
  [SceneType.DEV_THEME_EXPLORER]: { options: devThemeExplorerScreenOptions },
};
