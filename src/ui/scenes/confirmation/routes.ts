import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const confirmationRoutes: SceneRoutes = {
  [SceneType.CONFIRMATION]: {
    shownAs: 'sheet',
    load: () => import('./ConfirmationScene').then((m) => m.ConfirmationScene),
  },
  [SceneType.SIMPLE_ACTION_RECEIPT]: {
    shownAs: 'overlay',
    load: () => import('./SimpleActionReceiptScene').then((m) => m.SimpleActionReceiptScene),
  },
};
