import { call, select, take } from 'typed-redux-saga';
import { readSetting } from '~/base/storage/readSetting';
import { StorageKey } from '~/base/storage/StorageKey';
import { populateCustomerSettings } from '~/core/customerSettings/localCustomerSettingsSaga';
import { LOGIN_MAIN_ACTIVITY_ID, STARTUP_ACTIVITY_ID } from '~/core/globalActivity/activityIds';
import { stopGlobalActivity } from '~/core/globalActivity/globalActivitySaga';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import type { PinLoginFlowOptions } from '~/core/login/LoginOptions';
import { LoginStrategyChoice } from '~/core/login/LoginStrategyChoice';
import { loginStateSelector } from '~/core/login/loginReducer';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { offerBiometrics } from './setupPinFlow';
import { showAuthScene } from './showAuthScene';

export function* uncoverScreen() {
  yield* call(stopGlobalActivity, STARTUP_ACTIVITY_ID);
  yield* call(stopGlobalActivity, LOGIN_MAIN_ACTIVITY_ID);
}

/** Whether the customer has a login of the device's own. */
export function* usesPinLoginFlow() {
  const choice = yield* select(loginStateSelector.loginStrategyChoice);
  return choice === LoginStrategyChoice.PIN || choice === LoginStrategyChoice.BIOMETRICS;
}

/**
 * A customer whose biometric enrolment was lost enrols again. True when that succeeded: it included
 * a full login.
 */
function* handleBiometricMigration(navigateWithinCurrentArea: boolean) {
  const choice = yield* select(loginStateSelector.loginStrategyChoice);
  const enrolmentId = yield* call(readSetting<string>, StorageKey.SIGNING_ENROLMENT_ID);
  if (choice !== LoginStrategyChoice.BIOMETRICS || enrolmentId) {
    return false;
  }
  yield* call(uncoverScreen);
  yield* call(
    showAuthScene,
    SceneProcedures.biometricMigrationDisclaimer(),
    navigateWithinCurrentArea,
  );
  yield* take(AuthSagaActions.BIOMETRIC_MIGRATION_DISCLAIMER_ACCEPT);
  yield* call(offerBiometrics);
  return (yield* select(loginStateSelector.loginStrategyChoice)) === LoginStrategyChoice.BIOMETRICS;
}

/** Returns once the customer has proved the PIN or the biometrics. */
export function* pinLoginFlow(options: PinLoginFlowOptions) {
  const { navigateWithinCurrentArea } = options;
  if (yield* call(handleBiometricMigration, navigateWithinCurrentArea)) {
    return;
  }
  // The scene greets the customer by name.
  yield* call(populateCustomerSettings);
  yield* call(showAuthScene, SceneProcedures.pinLoginScene(options), navigateWithinCurrentArea);
  if (!(yield* call(usesPinLoginFlow))) {
    throw new Error('Precondition failed, unexpected state for the pin login flow');
  }
  yield* call(uncoverScreen);
  yield* take([
    AuthSagaActions.VALIDATE_LOGIN_PIN_VIEW_COMPLETE,
    AuthSagaActions.VALIDATE_BIOMETRIC_AUTHENTICATION_VIEW_COMPLETE,
  ]);
}
