import type { RootState } from '~/app/store/rootReducer';
import { createAction } from '~/base/createAction';

export const NotificationType = {
  ARTICLE: 'article',
  IN_APP_NAVIGATION: 'inAppNavigation',
} as const;
export type NotificationType = (typeof NotificationType)[keyof typeof NotificationType];

const SHOW = 'notificationCenterReducer/SHOW';
const HIDE = 'notificationCenterReducer/HIDE';

export const NotificationCenterReducerActions = {
  SHOW,
  HIDE,
  show: () => createAction(SHOW),
  hide: () => createAction(HIDE),
} as const;

export type NotificationCenterState = { show: boolean };

const initialState: NotificationCenterState = { show: false };

export const notificationCenterReducer = (
  state = initialState,
  action: ReturnType<
    typeof NotificationCenterReducerActions.show | typeof NotificationCenterReducerActions.hide
  >,
): NotificationCenterState => {
  switch (action.type) {
    case SHOW:
      return { show: true };
    case HIDE:
      return { show: false };
    default:
      return state;
  }
};

export const notificationCenterSelector = {
  show: (state: RootState) => state.ui.domain.notificationCenter.show,
};
