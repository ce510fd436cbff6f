import { SceneType } from '~/ui/navigation5/SceneType';
import type { SceneRoutes } from '~/ui/navigation5/stacks/SceneRoute';

export const releaseNotesRoutes: SceneRoutes = {
  [SceneType.RELEASE_NOTES]: {
    load: () => import('./ReleaseNotesScene').then((m) => m.ReleaseNotesScene),
  },
};
