import { SceneType } from '~/ui/navigation5/SceneType';
import type { SceneRoutes } from '~/ui/navigation5/stacks/SceneRoute';

export const dueDiligenceRoutes: SceneRoutes = {
  [SceneType.ONGOING_DUE_DILIGENCE]: {
    load: () => import('./OngoingDueDiligenceScene').then((m) => m.OngoingDueDiligenceScene),
  },
};
