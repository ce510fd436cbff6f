import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const nonCustomerRoutes: SceneRoutes = {
  [SceneType.NON_CUSTOMER_HOME]: {
    shownAs: 'page',
    load: () => import('./NonCustomerHomeScene').then((m) => m.NonCustomerHomeScene),
  },
  [SceneType.NON_CUSTOMER_SETTINGS]: {
    shownAs: 'page',
    load: () => import('./NonCustomerSettingsScene').then((m) => m.NonCustomerSettingsScene),
  },
};
