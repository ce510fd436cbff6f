import { call, put, select, take, takeLatest } from 'typed-redux-saga';
import { createLogger } from '~/base/createLogger';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { ExtensionType } from '~/core/extensions/Extension';
import { ExtensionsSagaAction } from '~/core/extensions/ExtensionsSagaAction';
import { lookupExtension } from '~/core/extensions/extensionRegistry';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { LoginReducerActions, loginStateSelector } from '~/core/login/loginReducer';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { heldScenes } from '~/core/navigation/heldScenes';
import { InAppNavigationActions } from '~/core/navigation/InAppNavigationActions';
import { type MainTabRouteName, N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { appState } from '~/platform/appState/appState';
import { NavigationSagaActions } from '~/ui/navigation5/NavigationSagaActions';
import { AppLinkRootPath } from './AppLinkRootPath';
import { leadsSomewhere, parseInAppLink } from './parseInAppLink';

const logger = createLogger('inAppNavigationSaga');

const tabs: Readonly<Record<string, MainTabRouteName | undefined>> = {
  [AppLinkRootPath.HOME]: N5MainTabNavigationRoutes.N5_HOME_TAB,
  [AppLinkRootPath.FINANCIAL_OVERVIEW]: N5MainTabNavigationRoutes.N5_FINANCIAL_OVERVIEW_TAB,
  [AppLinkRootPath.ACTION_CENTER]: N5MainTabNavigationRoutes.N5_ACTION_CENTER_TAB,
  [AppLinkRootPath.INVESTMENT_OVERVIEW]: N5MainTabNavigationRoutes.N5_INVESTMENT_OVERVIEW,
  [AppLinkRootPath.MENU]: N5MainTabNavigationRoutes.N5_MENU_TAB,
};

/** Outlives logouts and restarts: the customer still wants to get there. */
let pendingLink: string | undefined;

function* openLink({ link }: ReturnType<typeof InAppNavigationActions.inAppNavigation>) {
  const { root, path } = link;
  logger.log('inAppNavigation');
  // What is being sent or signed would close, and nobody would hear that it waits unsigned.
  if (!root || heldScenes.size > 0) {
    return;
  }
  const tab = Object.hasOwn(tabs, root) ? tabs[root] : undefined;
  if (tab) {
    yield* put(AppNavigationActions.navigateTabRequest(tab));
  } else if (root === AppLinkRootPath.PAYMENT_LIMIT) {
    yield* put(AppNavigationActions.navigateRequest(MutedSceneProcedures.transferLimitScene()));
  } else if (
    lookupExtension(ExtensionType.Navigation)?.mainNavigation.N5ExtensionTab?.config.rootPath ===
    root
  ) {
    yield* put(AppNavigationActions.navigateTabRequest(N5MainTabNavigationRoutes.N5_EXTENSION_TAB));
    if (path) {
      const pluginAction = NavigationSagaActions.tabBarExtensionLink(path);
      yield* put(ExtensionsSagaAction.dispatchPluginAction(pluginAction));
    }
  }
}

/**
 * Phones hand over a link before they say that the app is back. Only then is it known whether the
 * customer was away for too long: each return ends in a logout, or in a question to the bank.
 */
function* canOpenLinks() {
  if (!(yield* select(loginStateSelector.isLoginFlowComplete))) {
    return false;
  }
  if (appState.getStatus() === 'active') {
    return true;
  }
  const { type } = yield* take([FlowSagaActions.LOGOUT, SitecoreApiSagaActions.FETCH_KILL_SWITCH]);
  return type !== FlowSagaActions.LOGOUT;
}

function* interpretLink({ link }: ReturnType<typeof InAppNavigationActions.interpretInAppLink>) {
  const target = parseInAppLink(link);
  if (yield* call(canOpenLinks)) {
    if (target) {
      yield* put(InAppNavigationActions.inAppNavigation(target));
    }
  } else if (leadsSomewhere(target)) {
    // The addresses that end a login also arrive here; they must not displace the customer's link.
    pendingLink = link;
  }
}

function* openPendingLink({
  loginFlowComplete,
}: ReturnType<typeof LoginReducerActions.setLoginFlowComplete>) {
  if (loginFlowComplete && pendingLink) {
    const link = pendingLink;
    pendingLink = undefined;
    yield* put(InAppNavigationActions.interpretInAppLink(link));
  }
}

/** Opens links into the app, once the customer has logged in. */
export default function* inAppNavigationSaga() {
  yield* takeLatest(InAppNavigationActions.IN_APP_NAVIGATION, openLink);
  yield* takeLatest(InAppNavigationActions.INTERPRET_IN_APP_LINK, interpretLink);
  yield* takeLatest(LoginReducerActions.SET_LOGIN_FLOW_COMPLETE, openPendingLink);
}
