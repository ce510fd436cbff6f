import type { StackNavigationOptions } from '@react-navigation/stack';
import { SceneType } from '~/ui/navigation5/SceneType';
import type { SceneRoutes } from '~/ui/navigation5/stacks/SceneRoute';

const devThemeExplorerScreenOptions: StackNavigationOptions = { headerLeft: () => null };

export const devRoutes: SceneRoutes = {
  [SceneType.DEV_THEME_EXPLORER]: { options: devThemeExplorerScreenOptions },
};
