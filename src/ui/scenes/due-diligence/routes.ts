import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const dueDiligenceRoutes: SceneRoutes = {
  [SceneType.ONGOING_DUE_DILIGENCE]: {
    shownAs: 'page',
    load: () => import('./OngoingDueDiligenceScene').then((m) => m.OngoingDueDiligenceScene),
  },
};
