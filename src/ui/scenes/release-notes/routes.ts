import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const releaseNotesRoutes: SceneRoutes = {
  [SceneType.RELEASE_NOTES]: {
    shownAs: 'page',
    load: () => import('./ReleaseNotesScene').then((m) => m.ReleaseNotesScene),
  },
};
