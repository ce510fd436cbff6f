import { SceneType } from '~/ui/navigation5/SceneType';
import type { SceneRoutes } from '~/ui/navigation5/stacks/SceneRoute';

export const confirmUserInformationRoutes: SceneRoutes = {
  [SceneType.CONFIRM_USER_INFORMATION]: {
    load: () => import('./ConfirmUserInformationScene').then((m) => m.ConfirmUserInformationScene),
  },
};
