import { all, call, put, select, takeLatest } from 'typed-redux-saga';
import { SceneType } from '~/content/dataContext/SceneType';
import { AppArea } from '~/core/appStatus/AppArea';
import { appStatusSelector } from '~/core/appStatus/appStatusReducer';
import { NotificationCenterReducerActions } from '~/core/appStatus/notificationCenterReducer';
import { QuickAccessOverlayActions } from '~/core/appStatus/quickAccessOverlayReducer';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { SUPPRESS_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { sitecoreFeatureFlagSaga } from '~/core/featureFlags/sitecoreFeatureFlagSaga';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import {
  containerNavigation,
  getBaseNavigationRouteName,
} from '~/core/navigation/containerNavigation';
import {
  N5AuthNavigationRoutes,
  N5MainNavigationRoutes,
  N5NonCustomerNavigationRoutes,
} from '~/core/navigation/routeNames';
import { buildQuickAccessSceneProcedure } from './buildQuickAccessSceneProcedure';

type ActionOf<Creator extends keyof typeof AppNavigationActions> =
  (typeof AppNavigationActions)[Creator] extends (...args: never[]) => infer Action
    ? Action
    : never;

const overlayRoutes: Partial<Record<AppArea, string>> = {
  [AppArea.MAIN]: N5MainNavigationRoutes.N5_MAIN_OVERLAY_NAVIGATION,
  [AppArea.AUTH]: N5AuthNavigationRoutes.N5_AUTH_OVERLAY_NAVIGATION,
  [AppArea.NON_CUSTOMER]: N5NonCustomerNavigationRoutes.N5_NON_CUSTOMER_OVERLAY_NAVIGATION,
};

const navigateRequestSaga = ({ config }: ActionOf<'navigateRequest'>) =>
  containerNavigation.navigate(config.sceneType, config);

const pushRequestSaga = ({ config }: ActionOf<'navigatePushRequest'>) =>
  containerNavigation.push(config.sceneType, config);

const dispatchRequestSaga = ({ navigationAction }: ActionOf<'navigateDispatchRequest'>) =>
  containerNavigation.dispatch(navigationAction);

const navigateTabRequestSaga = ({ route }: ActionOf<'navigateTabRequest'>) =>
  containerNavigation.navigate(route);

const closeOverlay = () =>
  containerNavigation.navigate(N5MainNavigationRoutes.N5_MAIN_TAB_NAVIGATION);

let openings = 0;

function* navigateOverlayRequestSaga({ config }: ActionOf<'navigateOverlayRequest'>) {
  const overlayRoute = overlayRoutes[yield* select(appStatusSelector.area)];
  if (overlayRoute) {
    openings += 1;
    // `pop` makes an overlay that is already open return to the scene instead of adding a copy. The scene
    // begins anew there, by the number of its opening.
    const params = {
      screen: config.sceneType,
      params: { ...config, opening: openings },
      pop: true,
    };
    containerNavigation.navigate(overlayRoute, params);
  }
}

/** Without the roles or terms that a feature depends on, the button stays away. */
function* isQuickAccessEnabled() {
  try {
    const payments = yield* call(sitecoreFeatureFlagSaga, SitecoreFeatureFlagName.PAYMENTS);
    const quickMenu = yield* call(sitecoreFeatureFlagSaga, SitecoreFeatureFlagName.QUICK_MENU);
    return payments && quickMenu;
  } catch (error) {
    yield* put(ErrorHandlerActions.throwError(error, SUPPRESS_ERROR_CONFIG));
    return false;
  }
}

function* quickAccessProcedure(
  nextRouteName: string,
  prevRouteName: string | undefined,
  baseRouteName: string | undefined,
) {
  const listed = buildQuickAccessSceneProcedure().find(([name]) => name === nextRouteName);
  const visible = listed
    ? listed[1]
    : baseRouteName === N5MainNavigationRoutes.N5_MAIN_TAB_NAVIGATION;
  // On a login scene the bank would be asked with the tokens of an earlier login. Expired, they would lead
  // to a new one, and the login just begun would be lost.
  const enabled = visible && (yield* call(isQuickAccessEnabled));

  // The outbox knows whether its selection still needs the room.
  const isBackInOutbox =
    prevRouteName === SceneType.OUTBOX_PAYMENT_APPROVE_SCENE &&
    nextRouteName === SceneType.OUTBOX_PAYMENT;

  if (!enabled) {
    yield* put(QuickAccessOverlayActions.hide());
  } else if (!isBackInOutbox) {
    yield* put(QuickAccessOverlayActions.show());
  }
}

function* notificationProcedure(nextRouteName: string) {
  const { show, hide } = NotificationCenterReducerActions;
  yield* put(nextRouteName === SceneType.HOME ? show() : hide());
}

function* navigationStateChange({ nextRouteName, prevRouteName }: ActionOf<'stateChange'>) {
  // Read before the flags are asked for, which can take a while.
  const baseRouteName = getBaseNavigationRouteName();
  yield* all([
    call(quickAccessProcedure, nextRouteName, prevRouteName, baseRouteName),
    call(notificationProcedure, nextRouteName),
  ]);
}

/** A request that fails is reported; left uncaught it would end all routines of the app. */
const guarded = <Action>(handle: (action: Action) => unknown) =>
  function* (action: Action) {
    try {
      yield* call(handle, action);
    } catch (error) {
      yield* put(ErrorHandlerActions.throwError(error));
    }
  };

/** Separate watchers: a slow look-up of flags is dropped for a newer route, never for a request. */
export default function* navigationSaga() {
  const actions = AppNavigationActions;
  yield* takeLatest(actions.NAVIGATE_REQUEST, guarded(navigateRequestSaga));
  yield* takeLatest(actions.NAVIGATE_PUSH_REQUEST, guarded(pushRequestSaga));
  yield* takeLatest(actions.NAVIGATE_DISPATCH_REQUEST, guarded(dispatchRequestSaga));
  yield* takeLatest(actions.NAVIGATE_OVERLAY_REQUEST, guarded(navigateOverlayRequestSaga));
  yield* takeLatest(actions.NAVIGATE_TAB_REQUEST, guarded(navigateTabRequestSaga));
  yield* takeLatest(actions.GO_BACK, guarded(containerNavigation.goBack));
  yield* takeLatest(actions.CLOSE_OVERLAY, guarded(closeOverlay));
  yield* takeLatest(actions.STATE_CHANGE, guarded(navigationStateChange));
}
