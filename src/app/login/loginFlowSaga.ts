import { call, put, select, take } from 'typed-redux-saga';
import { AuthSagaActions } from '~/api/auth/AuthSagaActions';
import { loginStateRequest } from '~/api/auth/loginStateRequest';
import { AppArea } from '~/app/appStatus/AppArea';
import { AppStatusActions } from '~/app/appStatus/AppStatusActions';
import { apiEnvironmentSelector } from '~/app/config/apiEnvironmentReducer';
import { VyxLoginStrategy } from '~/app/config/VyxLoginStrategy';
import { stopGlobalActivity } from '~/app/globalActivity/globalActivitySaga';
import { STARTUP_ACTIVITY_ID } from '~/app/startup/activityIds';
import { readSetting } from '~/app/storage/readSetting';
import { StorageKey } from '~/app/storage/StorageKey';
import { SceneProcedures } from '~/ui/navigation5/sceneConfigs/SceneProcedures';
import type { LoginOptions } from './LoginOptions';
import { LoginStrategyChoice } from './LoginStrategyChoice';
import { loginStateSelector } from './loginReducer';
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

function* postNationalSchemeFlow() {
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
