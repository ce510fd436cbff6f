import { call, put } from 'typed-redux-saga';
import { readSetting } from '~/base/storage/readSetting';
import { StorageKey } from '~/base/storage/StorageKey';
import {
  deleteSecurely,
  secureDeviceStorage,
  storeSecurely,
} from '~/base/storage/secureDeviceStorage';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { usesPinLoginFlow } from './pinLoginFlow';

const { CUSTOMER_ID, LOGIN_PIN_CODE, LOGIN_PIN_OWNER, LOGIN_STRATEGY_CHOICE } = StorageKey;

/**
 * Before anybody logs in. An earlier version of the app kept only who had logged in last, and not even that
 * once their tokens had expired: a PIN that may be anybody's is forgotten.
 */
export function* findPinOwner() {
  const isKnown = yield* call(readSetting<string>, LOGIN_PIN_OWNER);
  if (isKnown || !(yield* call(readSetting<string>, LOGIN_PIN_CODE))) {
    return;
  }
  const lastCustomer = yield* call(readSetting<string>, CUSTOMER_ID);
  if (lastCustomer) {
    yield* call(storeSecurely, LOGIN_PIN_OWNER, lastCustomer);
  } else {
    yield* call(deleteSecurely, [LOGIN_PIN_CODE, LOGIN_STRATEGY_CHOICE]);
  }
}

/**
 * A PIN outlives expired tokens, and somebody else may be the next to log in on this phone. It must not open
 * their account to its owner: that ends the login, and the phone forgets the PIN.
 */
export function* keepPinToOwner(customerUniqueKey: string) {
  const isDemo = secureDeviceStorage.isDeviceKept();
  if (isDemo || !(yield* call(usesPinLoginFlow))) {
    return;
  }
  const owner = yield* call(readSetting<string>, LOGIN_PIN_OWNER);
  if (!owner) {
    // The PIN was chosen a moment ago.
    yield* call(storeSecurely, LOGIN_PIN_OWNER, customerUniqueKey);
  } else if (owner !== customerUniqueKey) {
    yield* put(FlowSagaActions.logoutAndRequireNationalScheme(false));
  }
}
