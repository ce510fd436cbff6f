import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const accountHoldersRoutes: SceneRoutes = {
  [SceneType.COMPANY_SELECTOR]: {
    load: () => import('./CompanySelectorScene').then((m) => m.CompanySelectorScene),
  },
  [SceneType.LOGIN_COMPANY_SELECTOR]: {
    load: () => import('./LoginCompanySelectorScene').then((m) => m.LoginCompanySelectorScene),
  },
};
