import type { StackNavigationOptions } from '@react-navigation/stack';
import { SceneType } from '~/ui/navigation5/SceneType';
import type { SceneRoutes } from '~/ui/navigation5/stacks/SceneRoute';

const communicationThreadSceneOptions: StackNavigationOptions = { gestureEnabled: false };

export const communicationRoutes: SceneRoutes = {
  [SceneType.COMMUNICATION_THREAD]: { options: communicationThreadSceneOptions },
};
