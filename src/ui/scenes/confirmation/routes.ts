import { SceneType } from '~/ui/navigation5/SceneType';
import type { SceneRoutes } from '~/ui/navigation5/stacks/SceneRoute';

export const confirmationRoutes: SceneRoutes = {
  [SceneType.CONFIRMATION]: {
    load: () => import('./ConfirmationScene').then((m) => m.ConfirmationScene),
  },
  [SceneType.SIMPLE_ACTION_RECEIPT]: {
    load: () => import('./SimpleActionReceiptScene').then((m) => m.SimpleActionReceiptScene),
  },
};
