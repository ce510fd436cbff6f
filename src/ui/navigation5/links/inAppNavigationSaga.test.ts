/*
 * Checks when an in-app link turns into a navigation request: at once, after the login, or not at
 * all. `start` gives each test its own store and records the actions; the tests look at the
 * requests among them. The saga runs alone, without navigators, so a request is the end of the
 * path here.
 */
import { createTestStore } from '~/app/testing/createTestStore';
import {
  SitecoreApiSagaActions,
  SitecoreFetchingPriority,
} from '~/content/client/SitecoreApiSagaActions';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { LogoutCause } from '~/core/login/LogoutCause';
import { LoginReducerActions } from '~/core/login/loginReducer';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { InAppNavigationActions } from '~/core/navigation/InAppNavigationActions';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { appState } from '~/platform/appState/appState';
import inAppNavigationSaga from './inAppNavigationSaga';

const start = () => {
  const { store, actions } = createTestStore(inAppNavigationSaga);
  return {
    dispatch: store.dispatch,
    open: (link: string) => store.dispatch(InAppNavigationActions.interpretInAppLink(link)),
    completeLogin: (isComplete = true) =>
      store.dispatch(LoginReducerActions.setLoginFlowComplete(isComplete)),
    // Filters the whole record, so counts add up over a test and don't start again after a step.
    getRequests: () => actions.filter(({ type }) => type.startsWith('vyx/navigation/')),
  };
};

test('the last link that led somewhere opens after the login, once', () => {
  const { open, completeLogin, getRequests } = start();
  open('bank://home');
  open('bank://menu');
  // These two lead to no scene, and must not push out the menu link that waits.
  open('bank://?code=abc');
  open('https://bank.example/mobile/login/approved?code=abc');
  completeLogin(false);
  expect(getRequests()).toEqual([]);

  completeLogin();
  // The second completion finds nothing left to open.
  completeLogin();
  expect(getRequests()).toEqual([AppNavigationActions.navigateTabRequest('N5MenuTab')]);
});

test('links of a customer who is logged in open at once; unknown ones open nothing', () => {
  const { open, completeLogin, getRequests } = start();
  completeLogin();
  open('no link at all');
  // Every plain object inherits a property of this name, so a careless lookup by path would find
  // something.
  open('bank://constructor');
  open('bank://paymentlimit');
  expect(getRequests()).toEqual([
    AppNavigationActions.navigateRequest(MutedSceneProcedures.transferLimitScene()),
  ]);
});

const logOut = FlowSagaActions.logout(LogoutCause.SESSION_TIMEOUT);
const askBank = SitecoreApiSagaActions.fetchKillSwitch(SitecoreFetchingPriority.NORMAL);

test.each([
  ['opens when the login still counts', [askBank], 1],
  ['waits for the next login when it no longer does', [logOut, askBank], 0],
])('a link that brings the app back %s', (_, whenBack, opened) => {
  const { dispatch, open, completeLogin, getRequests } = start();
  completeLogin();
  // The customer is logged in, but the app counts as in the background, so the link has to wait.
  jest.spyOn(appState, 'getStatus').mockReturnValue('background');
  open('bank://menu');
  expect(getRequests()).toEqual([]);

  jest.restoreAllMocks();
  // The request to the bank releases the link if the login still counts. In the second case the
  // logout comes first, and the link stays.
  whenBack.forEach(dispatch);
  expect(getRequests()).toHaveLength(opened);
  completeLogin();
  // One in both cases: the first link isn't opened again, and the second opens with the new login.
  expect(getRequests()).toHaveLength(1);
});
