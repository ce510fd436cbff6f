import { call, put } from 'typed-redux-saga';
import { readSetting } from '~/base/storage/readSetting';
import { StorageKey } from '~/base/storage/StorageKey';
import { secureDeviceStorage, storeSecurely } from '~/base/storage/secureDeviceStorage';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { usesPinLoginFlow } from './pinLoginFlow';

/**
 * A PIN outlives expired tokens, and somebody else may be the next to log in on this phone. It must not open
 * their account to its owner: that ends the login, and the phone forgets the PIN.
 */
export function* keepPinToOwner(customerUniqueKey: string) {
  const isDemo = secureDeviceStorage.isDeviceKept();
  if (isDemo || !(yield* call(usesPinLoginFlow))) {
    return;
  }
  const owner = yield* call(readSetting<string>, StorageKey.LOGIN_PIN_OWNER);
  if (!owner) {
    yield* call(storeSecurely, StorageKey.LOGIN_PIN_OWNER, customerUniqueKey);
  } else if (owner !== customerUniqueKey) {
    yield* put(FlowSagaActions.logoutAndRequireNationalScheme(false));
  }
}
