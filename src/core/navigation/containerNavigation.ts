import type {
  CommonActions,
  NavigationAction,
  NavigationContainerRef,
  NavigationState,
  ParamListBase,
  PartialState,
  StackActionType,
} from '@react-navigation/native';

// Start-up's routines lead here. The navigation library loads later, with the first area that has
// navigators, so only its types are used.

type AnyNavigationState = NavigationState | PartialState<NavigationState>;

type Container = Pick<
  NavigationContainerRef<ParamListBase>,
  'isReady' | 'dispatch' | 'canGoBack' | 'getRootState'
>;

let mounted: Container | undefined;
/**
 * Whether a container shows the app's current area. Between a change of area and the drawing of the
 * new one, the former container would take requests that it can't carry out.
 */
let isAreaShown = () => false;
/** Newest first. Outlives the containers, so that a request made between two areas isn't lost. */
let pendingActions: NavigationAction[] = [];

const getReadyContainer = () => (mounted?.isReady() ? mounted : undefined);

const perform = (action: NavigationAction) => {
  const container = isAreaShown() ? getReadyContainer() : undefined;
  if (container) {
    container.dispatch(action);
  } else {
    pendingActions = [action, ...pendingActions];
  }
};

/** Makes this container the one that acts, and returns what ends that. */
export const connectContainer = (container: Container, isShown: () => boolean) => {
  mounted = container;
  isAreaShown = isShown;
  const actions = pendingActions;
  pendingActions = [];
  for (const action of actions) {
    getReadyContainer()?.dispatch(action);
  }
  return () => {
    isAreaShown = () => false;
  };
};

const goBackAction: CommonActions.Action = { type: 'GO_BACK' };

/** Acts on the mounted container, or holds the action back until one mounts. */
export const containerNavigation = {
  /**
   * Returns to the topmost open route of that name, in whichever navigator holds it, and opens a
   * new one only when there is none. The library's plain `navigate` would pile up copies.
   */
  navigate: (name: string, params?: object) =>
    perform({
      type: 'NAVIGATE_DEPRECATED',
      payload: { name, params },
    } satisfies CommonActions.Action),
  goBack: () => perform(goBackAction),
  push: (name: string, params?: object) =>
    perform({ type: 'PUSH', payload: { name, params } } satisfies StackActionType),
  dispatch: perform,
} as const;

/** Tells whether there was a scene to go back to. */
export const goBackIfPossible = () => {
  const container = getReadyContainer();
  const canGoBack = container?.canGoBack() ?? false;
  if (canGoBack) {
    container?.dispatch(goBackAction);
  }
  return canGoBack;
};

export const getFocusedRoute = (state: AnyNavigationState | undefined) =>
  state?.routes[state.index ?? 0];

/** Tells whether tabs or an overlay are shown; nothing while a card lies over both. */
export const getBaseNavigationRouteName = (): string | undefined =>
  getFocusedRoute(getFocusedRoute(getReadyContainer()?.getRootState())?.state)?.name;
