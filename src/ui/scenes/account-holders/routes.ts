import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const accountHoldersRoutes: SceneRoutes = {
  [SceneType.COMPANY_SELECTOR]: {
    shownAs: 'overlay',
    load: () => import('./CompanySelectorScene').then((m) => m.CompanySelectorScene),
  },
  [SceneType.LOGIN_COMPANY_SELECTOR]: {
    shownAs: 'page',
    load: () => import('./LoginCompanySelectorScene').then((m) => m.LoginCompanySelectorScene),
  },
};
