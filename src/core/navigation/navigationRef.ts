import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { RootState } from '~/app/store/rootReducer';
import { useDispatch, useStore } from '~/base/appStoreHooks';
import { appStatusSelector } from '~/core/appStatus/appStatusReducer';
import { AppNavigationActions } from './AppNavigationActions';
import { connectContainer, getFocusedRoute } from './containerNavigation';
import { N5MainNavigationContainerRoutes, N5MainNavigationRoutes } from './routeNames';

type AnyNavigationState = NavigationState | PartialState<NavigationState>;

/** Every app area passes this reference to its container; only one of them is mounted at a time. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** For the owner of a container, which must draw its navigators in its first render. */
export const useNavigationMount = () => {
  const store = useStore<RootState>();
  const [visit] = useState(() => appStatusSelector.areaVisit(store.getState()));
  useEffect(() => {
    const isShown = () => appStatusSelector.areaVisit(store.getState()) === visit;
    return connectContainer(navigationRef, isShown);
  }, [store, visit]);
};

/** Returns the container's `onStateChange`, which reports each change of the scene shown. */
export const useCurrentRouteObserver = () => {
  const dispatch = useDispatch();
  const shownRouteName = useRef<string | undefined>(undefined);

  useEffect(() => {
    const routeName = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
    if (routeName !== undefined) {
      shownRouteName.current = routeName;
      dispatch(AppNavigationActions.stateChange(undefined, routeName));
    }
  }, [dispatch]);

  return () => {
    const previousRouteName = shownRouteName.current;
    const routeName = navigationRef.getCurrentRoute()?.name;
    shownRouteName.current = routeName;
    if (routeName !== undefined && routeName !== previousRouteName) {
      dispatch(AppNavigationActions.stateChange(previousRouteName, routeName));
    }
  };
};

const getRootState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

const containsRoute = (state: AnyNavigationState | undefined, key: string): boolean =>
  state?.routes.some((route) => route.key === key || containsRoute(route.state, key)) ?? false;

export const isRouteOpen = (key: string) => containsRoute(getRootState(), key);

/** Calls back when the scene now shown has closed, even if it was never drawn. */
export const whenShownSceneCloses = (callback: () => void) => {
  const key = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;
  if (!key) {
    return;
  }
  const unsubscribe = navigationRef.addListener('state', () => {
    if (!isRouteOpen(key)) {
      unsubscribe();
      callback();
    }
  });
};

/** The scene shown in the focused tab; `initialRoutes` serves for a tab not yet opened. */
export const getCurrentStackRoute = (
  tabState: AnyNavigationState,
  initialRoutes: Readonly<Record<string, string | undefined>>,
): string | undefined => {
  const tab = getFocusedRoute(tabState);
  return tab && (tab.state ? getFocusedRoute(tab.state)?.name : initialRoutes[tab.name]);
};

const getNestedState = (state: AnyNavigationState | undefined, routeName: string) =>
  state?.routes.find(({ name }) => name === routeName)?.state;

const getMainTabState = () => {
  const main = getNestedState(getRootState(), N5MainNavigationContainerRoutes.N5_MAIN_NAVIGATION);
  return getNestedState(main, N5MainNavigationRoutes.N5_MAIN_TAB_NAVIGATION);
};

export const getMainTabRoutes = (): readonly string[] | undefined => getMainTabState()?.routeNames;

/** Every tab starts again at its first scene, also while an overlay lies over the tabs. */
export const resetMainTabs = (focusedTabIndex: number) => {
  const routes = getMainTabRoutes()?.map((name) => ({ name }));
  if (routes) {
    const reset = CommonActions.reset({ index: focusedTabIndex, routes });
    navigationRef.dispatch({ ...reset, target: getMainTabState()?.key });
  }
};
