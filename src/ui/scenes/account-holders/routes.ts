import { SceneType } from '~/ui/navigation5/SceneType';
import type { SceneRoutes } from '~/ui/navigation5/stacks/SceneRoute';

export const accountHoldersRoutes: SceneRoutes = {
  [SceneType.COMPANY_SELECTOR]: {
    load: () => import('./CompanySelectorScene').then((m) => m.CompanySelectorScene),
  },
  [SceneType.LOGIN_COMPANY_SELECTOR]: {
    load: () => import('./LoginCompanySelectorScene').then((m) => m.LoginCompanySelectorScene),
  },
};
