import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const confirmUserInformationRoutes: SceneRoutes = {
  [SceneType.CONFIRM_USER_INFORMATION]: {
    shownAs: 'page',
    load: () => import('./ConfirmUserInformationScene').then((m) => m.ConfirmUserInformationScene),
  },
};
