import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const settingsRoutes: SceneRoutes = {
  [SceneType.USER_SETTINGS]: {
    shownAs: 'page',
    load: () => import('./user-settings/UserSettingsScene').then((m) => m.UserSettingsScene),
  },
  [SceneType.VERSION_INFO]: {
    shownAs: 'page',
    load: () => import('./version-info/VersionInfoScene').then((m) => m.VersionInfoScene),
  },
  [SceneType.USER_PROFILE]: {
    shownAs: 'page',
    load: () => import('./profile/UserProfileScene').then((m) => m.UserProfileScene),
  },
  [SceneType.USER_PROFILE_EDIT]: {
    shownAs: 'sheet',
    load: () => import('./profile-edit/UserProfileEditScene').then((m) => m.UserProfileEditScene),
  },
  [SceneType.RATING_FEEDBACK]: {
    shownAs: 'sheet',
    load: () => import('./rating-feedback/RatingFeedbackScene').then((m) => m.RatingFeedbackScene),
  },
};
