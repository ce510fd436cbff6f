import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const confirmUserInformationRoutes: SceneRoutes = {
  [SceneType.CONFIRM_USER_INFORMATION]: {
    load: () => import('./ConfirmUserInformationScene').then((m) => m.ConfirmUserInformationScene),
  },
};
