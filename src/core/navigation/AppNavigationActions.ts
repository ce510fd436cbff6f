import type { NavigationAction } from '@react-navigation/native';
import { createAction } from '~/base/createAction';
import type { MainTabRouteName } from './routeNames';
import type { SceneConfig } from './SceneConfig';

const types = {
  NAVIGATE_REQUEST: 'vyx/navigation/NAVIGATE_REQUEST',
  NAVIGATE_OVERLAY_REQUEST: 'vyx/navigation/NAVIGATE_OVERLAY_REQUEST',
  NAVIGATE_TAB_REQUEST: 'vyx/navigation/NAVIGATE_TAB_REQUEST',
  GO_BACK: 'vyx/navigation/GO_BACK',
  CLOSE_OVERLAY: 'vyx/navigation/CLOSE_OVERLAY',
  STATE_CHANGE: 'vyx/navigation/StateChange',
  NAVIGATE_PUSH_REQUEST: 'vyx/navigation/NAVIGATE_PUSH_REQUEST',
  NAVIGATE_DISPATCH_REQUEST: 'vyx/navigation/NAVIGATE_DISPATCH_REQUEST',
} as const;

/** How flows and screens ask for another scene; the navigation routine carries the requests out. */
export const AppNavigationActions = {
  ...types,
  navigateRequest: (config: SceneConfig) => createAction(types.NAVIGATE_REQUEST, { config }),
  navigateOverlayRequest: (config: SceneConfig) =>
    createAction(types.NAVIGATE_OVERLAY_REQUEST, { config }),
  navigateTabRequest: (route: MainTabRouteName) =>
    createAction(types.NAVIGATE_TAB_REQUEST, { route }),
  goBack: () => createAction(types.GO_BACK),
  closeOverlay: () => createAction(types.CLOSE_OVERLAY),
  stateChange: (prevRouteName: string | undefined, nextRouteName: string) =>
    createAction(types.STATE_CHANGE, {
      ...(prevRouteName !== undefined && { prevRouteName }),
      nextRouteName,
    }),
  navigatePushRequest: (config: SceneConfig) =>
    createAction(types.NAVIGATE_PUSH_REQUEST, { config }),
  navigateDispatchRequest: (navigationAction: NavigationAction) =>
    createAction(types.NAVIGATE_DISPATCH_REQUEST, { navigationAction }),
} as const;
