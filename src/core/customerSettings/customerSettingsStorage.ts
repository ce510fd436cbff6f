import { call, put } from 'typed-redux-saga';
import type { LocalCustomerSettings } from '~/api/types/customerSettings';
import { withoutNulls } from '~/base/helpers/values';
import { readSetting } from '~/base/storage/readSetting';
import { StorageKey } from '~/base/storage/StorageKey';
import { getSecurely, storeSecurely } from '~/base/storage/secureDeviceStorage';
import { CustomerSettingsReducerActions } from './customerSettingsReducer';

export type StoredSettings = Partial<LocalCustomerSettings>;

type SettingsByCustomer = Record<string, StoredSettings | undefined>;

/** Before every change, which writes those of all customers: only what stays unreadable is lost. */
function* readStoredSettings() {
  try {
    return yield* call(getSecurely<SettingsByCustomer>, StorageKey.CUSTOMER_SETTINGS);
  } catch {
    return yield* call(readSetting<SettingsByCustomer>, StorageKey.CUSTOMER_SETTINGS);
  }
}

/** Earlier versions stored securities and account holders with the nulls of the bank's answers. */
function* readSettings() {
  return withoutNulls((yield* call(readStoredSettings)) ?? {});
}

export function* lookupCutsomerSettings(customerUniqueKey: string) {
  const settings = yield* call(readSettings);
  return settings[customerUniqueKey];
}

let earlierUpdates: Promise<unknown> = Promise.resolve();

function* change(customerUniqueKey: string, update: (stored: StoredSettings) => StoredSettings) {
  const settings = yield* call(readSettings);
  const customerSettings = update(settings[customerUniqueKey] ?? {});
  yield* call(storeSecurely, StorageKey.CUSTOMER_SETTINGS, {
    ...settings,
    [customerUniqueKey]: customerSettings,
  });
  yield* put(CustomerSettingsReducerActions.setCustomerSettings(customerSettings));
  return customerSettings;
}

/**
 * Leaves the settings of the device's other customers as they are. Each update begins with what the
 * one before it has stored: all customers' settings are one entry of the device.
 */
export function* updateCustomerSettings(
  customerUniqueKey: string,
  update: (stored: StoredSettings) => StoredSettings,
) {
  const earlier = earlierUpdates;
  let finish = () => {};
  const finished = new Promise<void>((resolve) => {
    finish = resolve;
  });
  earlierUpdates = Promise.all([earlier, finished]);
  try {
    yield* call(() => earlier);
    return yield* call(change, customerUniqueKey, update);
  } finally {
    finish();
  }
}

export function* setDynamicYieldIdForCustomer(customerUniqueKey: string, dynamicYieldId: string) {
  yield* call(updateCustomerSettings, customerUniqueKey, (stored: StoredSettings) => ({
    ...stored,
    dynamicYieldId,
  }));
}
