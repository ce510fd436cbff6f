import type { LocalCustomerSettings } from '~/api/types/customerSettings';
import type { RootState } from '~/app/store/rootReducer';
import { useSelector, useStore } from '~/base/appStoreHooks';
import { useRequest } from '~/core/requests/useRequest';
import { customerSettingsSelector } from './customerSettingsReducer';
import { LocalCustomerSettingsActions } from './localCustomerSettingsSaga';

/** Whoever stores gives only what changes: the rest may be changing at the same time. */
export const useCustomerSettings = () => {
  const store = useStore<RootState>();
  const customerSettings = useSelector(customerSettingsSelector.customerSettings);
  const { request, loading } = useRequest(LocalCustomerSettingsActions.storeCustomerSettings);
  const storeCustomerSettings = async (settings: Partial<LocalCustomerSettings>) => {
    // A login keeps the selection in the store alone: the device's may be older, or empty.
    const { selectedAccountHolders } = customerSettingsSelector.customerSettings(store.getState());
    await request({ settings: { selectedAccountHolders, ...settings } });
  };
  return { customerSettings, storeCustomerSettings, storing: loading };
};
