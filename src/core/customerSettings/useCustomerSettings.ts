import { useSelector } from 'react-redux';
import type { LocalCustomerSettings } from '~/api/types/customerSettings';
import { useRequest } from '~/core/requests/useRequest';
import { customerSettingsSelector } from './customerSettingsReducer';
import { LocalCustomerSettingsActions } from './localCustomerSettingsSaga';

/** Whoever stores gives only what changes: the rest may be changing at the same time. */
export const useCustomerSettings = () => {
  const customerSettings = useSelector(customerSettingsSelector.customerSettings);
  const { request, loading } = useRequest(LocalCustomerSettingsActions.storeCustomerSettings);
  const storeCustomerSettings = async (settings: Partial<LocalCustomerSettings>) => {
    await request({ settings });
  };
  return { customerSettings, storeCustomerSettings, storing: loading };
};
