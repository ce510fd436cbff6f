import { call, put } from 'typed-redux-saga';
import type { LocalCustomerSettings } from '~/api/types/customerSettings';
import { StorageKey } from '~/app/storage/StorageKey';
import { getSecurely, storeSecurely } from '~/app/storage/secureDeviceStorage';
import { CustomerSettingsReducerActions } from './customerSettingsReducer';

export type StoredSettings = Partial<LocalCustomerSettings>;

type SettingsByCustomer = Record<string, StoredSettings | undefined>;

function* readSettings() {
  return (yield* call(getSecurely<SettingsByCustomer>, StorageKey.CUSTOMER_SETTINGS)) ?? {};
}

export function* lookupCutsomerSettings(customerUniqueKey: string) {
  const settings = yield* call(readSettings);
  return settings[customerUniqueKey];
}

/** Leaves the settings of the device's other customers as they are. */
export function* updateCustomerSettings(
  customerUniqueKey: string,
  update: (stored: StoredSettings) => StoredSettings,
) {
  const settings = yield* call(readSettings);
  const customerSettings = update(settings[customerUniqueKey] ?? {});
  yield* call(storeSecurely, StorageKey.CUSTOMER_SETTINGS, {
    ...settings,
    [customerUniqueKey]: customerSettings,
  });
  yield* put(CustomerSettingsReducerActions.setCustomerSettings(customerSettings));
  return customerSettings;
}

export function* setDynamicYieldIdForCustomer(customerUniqueKey: string, dynamicYieldId: string) {
  yield* call(updateCustomerSettings, customerUniqueKey, (stored: StoredSettings) => ({
    ...stored,
    dynamicYieldId,
  }));
}
