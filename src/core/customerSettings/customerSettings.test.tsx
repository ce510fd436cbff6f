import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { queryClient } from '~/api/provider/queryClient';
import { getUserInformationQueryKey } from '~/api/queries/users/useUserInformation';
import type { AccountHolder } from '~/api/types/accountHolders';
import type { LocalCustomerSettings } from '~/api/types/customerSettings';
import { createTestStore } from '~/app/testing/createTestStore';
import { StorageKey } from '~/base/storage/StorageKey';
import {
  getSecurely,
  secureDeviceStorage,
  storeSecurely,
} from '~/base/storage/secureDeviceStorage';
import { keyValueStore } from '~/platform/keyValueStore/keyValueStore';
import {
  CustomerSettingsReducerActions,
  customerSettingsSelector,
} from './customerSettingsReducer';
import localCustomerSettingsSaga, {
  LocalCustomerSettingsActions,
  populateCustomerSettings,
} from './localCustomerSettingsSaga';
import { useCustomerSettings } from './useCustomerSettings';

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

test('a setting that is new to the app is stored, and nothing takes its place but a value', async () => {
  const { save, getSettings } = start();
  logIn('ada', 'Ada');
  await save({ isNew: true } as object);
  await save({ isNew: null } as object);
  expect(getSettings()).toMatchObject({ isNew: true });
  expect(await getSecurely(StorageKey.CUSTOMER_SETTINGS)).toMatchObject({ ada: { isNew: true } });
});

test('securities that an earlier version stored with nulls are read without them', async () => {
  const { run, getSettings } = start();
  const recentSecuritySearchResults = [{ securityName: 'Orbit', price: null }];
  await storeSecurely(StorageKey.CUSTOMER_SETTINGS, { ada: { recentSecuritySearchResults } });
  logIn('ada', 'Ada');
  await run(populateCustomerSettings).toPromise();
  expect(getSettings().recentSecuritySearchResults).toStrictEqual([{ securityName: 'Orbit' }]);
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

test('settings that can be read only at the second try are not lost', async () => {
  const { save } = start();
  const bo = { appPrivateIsReconciliationEnabled: false };
  await storeSecurely(StorageKey.CUSTOMER_SETTINGS, { bo });
  // What was stored in this run would be read from memory.
  secureDeviceStorage.keepDevice();
  secureDeviceStorage.releaseDevice();
  const tried = new Set<string>();
  const { getItem } = keyValueStore;
  const read = jest.spyOn(keyValueStore, 'getItem').mockImplementation(async (name) => {
    if (!tried.has(name)) {
      tried.add(name);
      throw new Error('The disk is busy');
    }
    return getItem(name);
  });
  logIn('ada', 'Ada');
  await save({});
  read.mockRestore();
  expect(await getSecurely(StorageKey.CUSTOMER_SETTINGS)).toMatchObject({ ada: {}, bo });
});

test('the first change after a login keeps whom the customer acts for', async () => {
  const { store } = createTestStore(localCustomerSettingsSaga);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = renderHook(() => useCustomerSettings(), { wrapper });
  logIn('ada', 'Ada');
  const selection = { selectedAccountHolders: [{ id: 'company' } as AccountHolder] };
  // As the login does: the device doesn't know yet.
  act(() => {
    store.dispatch(CustomerSettingsReducerActions.setCustomerSettings(selection));
  });
  await act(() =>
    result.current.storeCustomerSettings({ appPrivateIsReconciliationEnabled: false }),
  );
  expect(customerSettingsSelector.customerSettings(store.getState())).toMatchObject(selection);
  expect(await getSecurely(StorageKey.CUSTOMER_SETTINGS)).toMatchObject({ ada: selection });
});
