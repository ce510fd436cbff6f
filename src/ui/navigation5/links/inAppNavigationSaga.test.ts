import { createTestStore } from '~/app/testing/createTestStore';
import { LoginReducerActions } from '~/core/login/loginReducer';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { InAppNavigationActions } from '~/core/navigation/InAppNavigationActions';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import inAppNavigationSaga from './inAppNavigationSaga';

const start = () => {
  const { store, actions } = createTestStore(inAppNavigationSaga);
  return {
    open: (link: string) => store.dispatch(InAppNavigationActions.interpretInAppLink(link)),
    completeLogin: (isComplete = true) =>
      store.dispatch(LoginReducerActions.setLoginFlowComplete(isComplete)),
    getRequests: () => actions.filter(({ type }) => type.startsWith('vyx/navigation/')),
  };
};

test('the last link that led somewhere opens after the login, once', () => {
  const { open, completeLogin, getRequests } = start();
  open('bank://home');
  open('bank://menu');
  open('bank://?code=abc');
  open('https://bank.example/mobile/login/approved?code=abc');
  completeLogin(false);
  expect(getRequests()).toEqual([]);

  completeLogin();
  completeLogin();
  expect(getRequests()).toEqual([AppNavigationActions.navigateTabRequest('N5MenuTab')]);
});

test('links of a customer who is logged in open at once; unknown ones open nothing', () => {
  const { open, completeLogin, getRequests } = start();
  completeLogin();
  open('no link at all');
  open('bank://constructor');
  open('bank://paymentlimit');
  expect(getRequests()).toEqual([
    AppNavigationActions.navigateRequest(MutedSceneProcedures.transferLimitScene()),
  ]);
});
