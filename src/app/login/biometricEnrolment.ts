import { call, select } from 'typed-redux-saga';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { assertExists } from '~/base/assertExists';
import { readSetting } from '~/base/storage/readSetting';
import { StorageKey } from '~/base/storage/StorageKey';
import { deleteSecurely } from '~/base/storage/secureDeviceStorage';
import { LoginStrategyChoice } from '~/core/login/LoginStrategyChoice';
import { loginStateSelector } from '~/core/login/loginReducer';

export const getBiometricManager = () =>
  assertExists(VyxApiProvider.biometricManager, 'Expected biometricManager to be available');

/** A logout can delete the enrolment and keep the choice: then biometrics open nothing. */
export function* canLogOnWithBiometrics() {
  const choice = yield* select(loginStateSelector.loginStrategyChoice);
  const enrolmentId = yield* call(readSetting<string>, StorageKey.SIGNING_ENROLMENT_ID);
  return choice === LoginStrategyChoice.BIOMETRICS && Boolean(enrolmentId);
}

export function* deleteBiometricEnrolment() {
  yield* call(getBiometricManager().deleteEnrolment);
  yield* call(deleteSecurely, StorageKey.SIGNING_ENROLMENT_ID);
}
