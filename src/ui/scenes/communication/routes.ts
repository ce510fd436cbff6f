import type { StackNavigationOptions } from '@react-navigation/stack';
import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

const communicationThreadSceneOptions: StackNavigationOptions = { gestureEnabled: false };

export const communicationRoutes: SceneRoutes = {
  [SceneType.COMMUNICATION_THREAD]: { options: communicationThreadSceneOptions },
};
