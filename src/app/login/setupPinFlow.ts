import { call, put, race, select, take } from 'typed-redux-saga';
import { BiometricAuthenticationSupport } from '~/api/auth/BiometricAuthenticationSupport';
import { assertExists } from '~/base/assertExists';
import { AppArea } from '~/core/appStatus/AppArea';
import { callChangeAreaRequest } from '~/core/appStatus/appStatusSaga';
import { LOGIN_MAIN_ACTIVITY_ID } from '~/core/globalActivity/activityIds';
import { stopGlobalActivity } from '~/core/globalActivity/globalActivitySaga';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { LoginStrategyChoice } from '~/core/login/LoginStrategyChoice';
import { loginStateSelector } from '~/core/login/loginReducer';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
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
