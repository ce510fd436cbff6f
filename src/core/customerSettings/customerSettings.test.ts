import { queryClient } from '~/api/provider/queryClient';
import { getUserInformationQueryKey } from '~/api/queries/users/useUserInformation';
import type { LocalCustomerSettings } from '~/api/types/customerSettings';
import { createTestStore } from '~/app/testing/createTestStore';
import { StorageKey } from '~/base/storage/StorageKey';
import { getSecurely, storeSecurely } from '~/base/storage/secureDeviceStorage';
import { customerSettingsSelector } from './customerSettingsReducer';
import localCustomerSettingsSaga, {
  LocalCustomerSettingsActions,
  populateCustomerSettings,
} from './localCustomerSettingsSaga';

const logIn = (customerUniqueKey: string, fullName: string) =>
  queryClient.setQueryData(getUserInformationQueryKey(), { customerUniqueKey, fullName });

const start = () => {
  const { store, run } = createTestStore(localCustomerSettingsSaga);
  const save = (settings: Partial<LocalCustomerSettings>) =>
    new Promise((resolve, reject) => {
      const request = { payload: { settings }, resolve, reject };
      store.dispatch(LocalCustomerSettingsActions.storeCustomerSettings(request));
    });
  const getSettings = () => customerSettingsSelector.customerSettings(store.getState());
  return { save, run, getSettings };
};

beforeEach(async () => {
  queryClient.clear();
  await storeSecurely(StorageKey.CUSTOMER_SETTINGS, {});
  await storeSecurely(StorageKey.CUSTOMER_ID, null);
});

test('each customer of a device keeps own choices, also through a login with other defaults', async () => {
  const { save, run, getSettings } = start();
  logIn('ada', 'Ada');
  await save({ appPrivateIsReconciliationEnabled: false, customerName: 'Somebody' });
  logIn('bo', 'Bo');
  await run(populateCustomerSettings).toPromise();
  expect(getSettings()).toMatchObject({
    customerName: 'Bo',
    appPrivateIsReconciliationEnabled: true,
  });

  logIn('ada', 'Ada');
  await run(populateCustomerSettings, { appPrivateIsReconciliationEnabled: true }).toPromise();
  expect(getSettings()).toMatchObject({
    customerName: 'Ada',
    appPrivateIsReconciliationEnabled: false,
  });
});

test('before anybody has logged in, nothing is stored', async () => {
  const { save } = start();
  await expect(save({ customerName: 'x' })).resolves.toMatchObject({ dashboardAccountsList: [] });
  expect(await getSecurely(StorageKey.CUSTOMER_SETTINGS)).toEqual({});
});

test('settings that change at the same time are all kept', async () => {
  const { save, getSettings } = start();
  logIn('ada', 'Ada');
  const choice = { accountHolderIds: ['ada'], dashboardAccounts: [] };
  await Promise.all([
    save({ dashboardAccountsList: [choice] }),
    save({ appPrivateIsReconciliationEnabled: false }),
  ]);
  expect(getSettings()).toMatchObject({
    dashboardAccountsList: [choice],
    appPrivateIsReconciliationEnabled: false,
  });
});
