import { call } from 'typed-redux-saga';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { assertExists } from '~/base/assertExists';
import { StorageKey } from '~/base/storage/StorageKey';
import { deleteSecurely } from '~/base/storage/secureDeviceStorage';

export const getBiometricManager = () =>
  assertExists(VyxApiProvider.biometricManager, 'Expected biometricManager to be available');

export function* deleteBiometricEnrolment() {
  yield* call(getBiometricManager().deleteEnrolment);
  yield* call(deleteSecurely, StorageKey.SIGNING_ENROLMENT_ID);
}
