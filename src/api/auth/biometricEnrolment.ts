import { call } from 'typed-redux-saga';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { StorageKey } from '~/app/storage/StorageKey';
import { deleteSecurely } from '~/app/storage/secureDeviceStorage';
import { assertExists } from '~/app/store/assertExists';

export const getBiometricManager = () =>
  assertExists(VyxApiProvider.biometricManager, 'Expected biometricManager to be available');

export function* deleteBiometricEnrolment() {
  yield* call(getBiometricManager().deleteEnrolment);
  yield* call(deleteSecurely, StorageKey.SIGNING_ENROLMENT_ID);
}
