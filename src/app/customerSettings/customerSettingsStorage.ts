import { call, put } from 'typed-redux-saga';
import type { LocalCustomerSettings } from '~/api/types/customerSettings';
import { StorageKey } from '~/app/storage/StorageKey';
import { getSecurely, storeSecurely } from '~/app/storage/secureDeviceStorage';
import { CustomerSettingsReducerActions } from './customerSettingsReducer';

type SettingsByCustomer = Record<string, Partial<LocalCustomerSettings> | undefined>;

function* readSettings() {
  return (yield* call(getSecurely<SettingsByCustomer>, StorageKey.CUSTOMER_SETTINGS)) ?? {};
}

export function* lookupCutsomerSettings(customerUniqueKey: string) {
  const settings = yield* call(readSettings);
  return settings[customerUniqueKey];
}

export function* setDynamicYieldIdForCustomer(customerUniqueKey: string, dynamicYieldId: string) {
  const settings = yield* call(readSettings);
  const customerSettings = { ...settings[customerUniqueKey], dynamicYieldId };
  yield* call(storeSecurely, StorageKey.CUSTOMER_SETTINGS, {
    ...settings,
    [customerUniqueKey]: customerSettings,
  });
  yield* put(CustomerSettingsReducerActions.setCustomerSettings(customerSettings));
}
