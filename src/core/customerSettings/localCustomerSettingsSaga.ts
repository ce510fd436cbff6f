import { call, cancelled, put, select, takeEvery } from 'typed-redux-saga';
import { queryClient } from '~/api/provider/queryClient';
import {
  fetchUserInformation,
  getUserInformationQueryKey,
} from '~/api/queries/users/useUserInformation';
import type { ApiRequest } from '~/api/requests/ApiRequest';
import { ApiSagaActions } from '~/api/requests/ApiSagaActions';
import type { LocalCustomerSettings } from '~/api/types/customerSettings';
import type { UserInformation } from '~/api/types/users';
import { createAction } from '~/base/createAction';
import { readSetting } from '~/base/storage/readSetting';
import { StorageKey } from '~/base/storage/StorageKey';
import { storeSecurely } from '~/base/storage/secureDeviceStorage';
import { builtInCustomerSettings, customerSettingsSelector } from './customerSettingsReducer';
import { type StoredSettings, updateCustomerSettings } from './customerSettingsStorage';

const STORE_CUSTOMER_SETTINGS = 'localCustomerSettingsSaga/STORE_CUSTOMER_SETTINGS';

type Defaults = Partial<Omit<LocalCustomerSettings, 'customerName' | 'dynamicYieldId'>>;

type StorePayload = {
  readonly settings: Partial<LocalCustomerSettings>;
  /** For what neither `settings` nor the device has. */
  readonly defaults?: Defaults;
};

type StoreRequest = ApiRequest<StorePayload, Partial<LocalCustomerSettings>>;

export const LocalCustomerSettingsActions = {
  storeCustomerSettings: (request: StoreRequest) =>
    createAction(STORE_CUSTOMER_SETTINGS, { request }),
};

const getCachedUserInformation = () =>
  queryClient.getQueryData<UserInformation>(getUserInformationQueryKey());

const pickDefined = (settings: StoredSettings): StoredSettings =>
  Object.fromEntries(Object.entries(settings).filter(([, value]) => value != null));

/** Nothing is stored while nobody has logged in on this device. */
function* store({ settings, defaults }: StorePayload) {
  const user = getCachedUserInformation();
  const storedCustomerId = yield* call(readSetting<string>, StorageKey.CUSTOMER_ID);
  const customerUniqueKey = user?.customerUniqueKey ?? storedCustomerId;
  if (!customerUniqueKey) {
    return builtInCustomerSettings;
  }
  return yield* call(updateCustomerSettings, customerUniqueKey, (stored: StoredSettings) => {
    return {
      ...defaults,
      ...stored,
      ...pickDefined(settings),
      customerName: user?.fullName ?? stored.customerName ?? '',
      dynamicYieldId: stored.dynamicYieldId,
    };
  });
}

function* runStoreRequest({
  request,
}: ReturnType<typeof LocalCustomerSettingsActions.storeCustomerSettings>) {
  const { payload, resolve, reject } = request;
  try {
    const settings = yield* call(store, payload);
    resolve?.(settings);
  } catch (error) {
    if (reject) {
      reject(error);
    } else {
      yield* put(ApiSagaActions.unhandledError(error));
    }
  } finally {
    // Nobody waits for what a restart has ended.
    if (yield* cancelled()) {
      resolve?.(yield* select(customerSettingsSelector.customerSettings));
    }
  }
}

/** Gives every setting that the customer has not chosen its default. */
export function* populateCustomerSettings(defaults: Defaults = {}) {
  yield* call(store, {
    settings: {},
    defaults: { ...builtInCustomerSettings, ...pickDefined(defaults) },
  });
}

/** Whose settings count before the next login. */
export function* fetchAndStoreUserInformation() {
  const { customerUniqueKey } = yield* call(fetchUserInformation);
  yield* call(storeSecurely, StorageKey.CUSTOMER_ID, customerUniqueKey);
}

export default function* localCustomerSettingsSaga() {
  yield* takeEvery(STORE_CUSTOMER_SETTINGS, runStoreRequest);
}
