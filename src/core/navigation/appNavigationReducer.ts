import type { RootState } from '~/app/store/rootReducer';
import { AppNavigationActions } from './AppNavigationActions';

export type AppNavigationState = {
  /** The scene that was shown before the last change of scene. */
  readonly prevRoute?: string;
  readonly nextRoute?: string;
};

const initialState: AppNavigationState = {};

export const appNavigationReducer = (
  state = initialState,
  action: ReturnType<typeof AppNavigationActions.stateChange>,
): AppNavigationState =>
  action.type === AppNavigationActions.STATE_CHANGE
    ? { prevRoute: action.prevRouteName, nextRoute: action.nextRouteName }
    : state;

export const appNavigationSelector = {
  appNavigation: (state: RootState) => state.ui.appNavigation,
};
