import { call, put, select, take } from 'typed-redux-saga';
import { readSetting } from '~/base/storage/readSetting';
import { StorageKey } from '~/base/storage/StorageKey';
import { AppArea } from '~/core/appStatus/AppArea';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { STARTUP_ACTIVITY_ID } from '~/core/globalActivity/activityIds';
import { stopGlobalActivity } from '~/core/globalActivity/globalActivitySaga';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import type { LoginOptions } from '~/core/login/LoginOptions';
import { LoginStrategyChoice } from '~/core/login/LoginStrategyChoice';
import { loginStateSelector } from '~/core/login/loginReducer';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { apiEnvironmentSelector } from '~/dev/environments/apiEnvironmentReducer';
import { VyxLoginStrategy } from '~/dev/environments/VyxLoginStrategy';
import { clearFetchedData } from './clearFetchedData';
import { loginStateRequest } from './loginStateRequest';
import { pinLoginFlow, uncoverScreen, usesPinLoginFlow } from './pinLoginFlow';
import { setupPinFlow } from './setupPinFlow';

const defaultOptions: LoginOptions = {
  requireNationalSchemeFlow: false,
  autoLaunchBiometricPrompt: true,
  bypassBiometricApiLogon: true,
  throwError: false,
};

/** A PIN proves itself by renewing the tokens, which example customers can't. */
function* canRenewTokens() {
  return Boolean(yield* call(readSetting<string>, StorageKey.REFRESH_TOKEN));
}

/**
 * Another customer may have ended the app without a logout. With their tokens it has already asked what
 * the bank offers them.
 */
function* postNationalSchemeFlow() {
  yield* call(clearFetchedData);
  if ((yield* call(usesPinLoginFlow)) && (yield* call(canRenewTokens))) {
    yield* call(pinLoginFlow, {
      autoLaunchBiometricPrompt: true,
      bypassBiometricApiLogon: true,
      navigateWithinCurrentArea: true,
    });
    return;
  }
  yield* call(setupPinFlow);
}

function* nationalSchemeFlow() {
  yield* put(AppStatusActions.changeAreaRequest(AppArea.AUTH, SceneProcedures.loginScene()));
  yield* call(uncoverScreen);
  yield* take(AuthSagaActions.LOGIN_SUCCESS);
  yield* call(postNationalSchemeFlow);
}

/** Test environments: nobody presses anything, and the overlay stays up until it is done. */
function* fakeLoginFlow() {
  yield* put(AppStatusActions.changeAreaRequest(AppArea.AUTH));
  yield* put(AuthSagaActions.fakeLoginRequest());
  yield* take(AuthSagaActions.LOGIN_SUCCESS);
  yield* call(stopGlobalActivity, STARTUP_ACTIVITY_ID);
  yield* call(postNationalSchemeFlow);
}

/** One login attempt, in the way that the customer has chosen; returns once it has succeeded. */
export default function* loginFlowSaga(givenOptions?: Partial<LoginOptions>) {
  yield* call(loginStateRequest);
  const options = { ...defaultOptions, ...givenOptions };
  const { loginStrategy } = yield* select(apiEnvironmentSelector.vyx);
  const choice = yield* select(loginStateSelector.loginStrategyChoice);
  const schemeFlow =
    loginStrategy === VyxLoginStrategy.Default ? nationalSchemeFlow : fakeLoginFlow;
  if (options.requireNationalSchemeFlow) {
    yield* call(schemeFlow);
    return;
  }
  switch (choice) {
    case undefined:
    case null:
    case LoginStrategyChoice.NATIONAL_SCHEME:
    case LoginStrategyChoice.IGNORED:
      yield* call(schemeFlow);
      return;
    case LoginStrategyChoice.PIN:
    case LoginStrategyChoice.BIOMETRICS:
      yield* call(pinLoginFlow, {
        autoLaunchBiometricPrompt: Boolean(options.autoLaunchBiometricPrompt),
        bypassBiometricApiLogon: Boolean(options.bypassBiometricApiLogon),
        biometricAuthenticationErrorAction: options.biometricAuthenticationErrorAction,
        navigateWithinCurrentArea: false,
      });
      return;
    default:
      throw new Error(`Unhandled login strategy choice: ${choice satisfies never}`);
  }
}
