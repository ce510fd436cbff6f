import { call, put, race, select, take } from 'typed-redux-saga';
import { AuthSagaActions } from '~/api/auth/AuthSagaActions';
import { BiometricAuthenticationSupport } from '~/api/auth/BiometricAuthenticationSupport';
import { AppArea } from '~/app/appStatus/AppArea';
import { callChangeAreaRequest } from '~/app/appStatus/appStatusSaga';
import { stopGlobalActivity } from '~/app/globalActivity/globalActivitySaga';
import { LOGIN_MAIN_ACTIVITY_ID } from '~/app/startup/activityIds';
import { assertExists } from '~/app/store/assertExists';
import { AppNavigationActions } from '~/ui/navigation5/AppNavigationActions';
import { SceneProcedures } from '~/ui/navigation5/sceneConfigs/SceneProcedures';
import { LoginStrategyChoice } from './LoginStrategyChoice';
import { loginStateSelector } from './loginReducer';
import { showAuthScene } from './showAuthScene';

/** Returns once the customer has activated biometrics, or chosen the PIN alone. */
export function* offerBiometrics() {
  const support = assertExists(
    yield* select(loginStateSelector.biometricAuthenticationSupport),
    'Biometric authentication support not defined',
  );
  yield* put(AppNavigationActions.navigateRequest(SceneProcedures.activateBiometricScene(support)));
  yield* take(AuthSagaActions.SET_LOGIN_STRATEGY_CHOICE_SUCCESS);
}

/** Offers a PIN, and then biometrics, to a customer who has never answered the offer. */
export function* setupPinFlow(navigateWithinCurrentArea = true) {
  const choice = yield* select(loginStateSelector.loginStrategyChoice);
  const support = yield* select(loginStateSelector.biometricAuthenticationSupport);
  yield* call(callChangeAreaRequest, AppArea.AUTH);
  if (choice) {
    return;
  }
  yield* call(showAuthScene, SceneProcedures.activatePinAcceptScene(), navigateWithinCurrentArea);
  yield* call(stopGlobalActivity, LOGIN_MAIN_ACTIVITY_ID);
  const { declined } = yield* race({
    declined: take(AuthSagaActions.SET_LOGIN_STRATEGY_CHOICE_SUCCESS),
    pinSet: take(AuthSagaActions.SET_LOGIN_PIN_CODE_VIEW_COMPLETE),
  });
  if (declined) {
    return;
  }
  if (support === BiometricAuthenticationSupport.NONE) {
    yield* put(AuthSagaActions.setLoginStrategyChoiceRequest(LoginStrategyChoice.PIN));
    yield* take(AuthSagaActions.SET_LOGIN_STRATEGY_CHOICE_SUCCESS);
    return;
  }
  yield* call(offerBiometrics);
}
