import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const loansRoutes: SceneRoutes = {
  [SceneType.MORTGAGE_DETAILS]: {
    load: () =>
      import('./mortgage-details/MortgageDetailsScene').then((m) => m.MortgageDetailsScene),
  },
};
