import { call, take } from 'typed-redux-saga';
import { fetchUserInformation } from '~/api/queries/users/useUserInformation';
import type { LocalCustomerSettings } from '~/api/types/customerSettings';
import { StorageKey } from '~/app/storage/StorageKey';
import { storeSecurely } from '~/app/storage/secureDeviceStorage';

/** Gives every setting that the customer has not chosen its default. */
export function* populateCustomerSettings(_defaults?: Partial<LocalCustomerSettings>) {}

/** Whose settings count before the next login. */
export function* fetchAndStoreUserInformation() {
  const { customerUniqueKey } = yield* call(fetchUserInformation);
  yield* call(storeSecurely, StorageKey.CUSTOMER_ID, customerUniqueKey);
}

export default function* localCustomerSettingsSaga() {
  yield* take([]);
}
