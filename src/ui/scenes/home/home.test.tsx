import { cleanup, fireEvent, screen, waitFor, within } from '@testing-library/react';
import type MockAdapter from 'axios-mock-adapter';
import { put, takeEvery } from 'typed-redux-saga';
import { DashboardAccountDescriptorType } from '~/api/types/customerSettings';
import { openMainArea } from '~/app/testing/openMainArea';
import { StorageKey } from '~/base/storage/StorageKey';
import { storeSecurely } from '~/base/storage/secureDeviceStorage';
import {
  CustomerSettingsReducerActions,
  customerSettingsSelector,
} from '~/core/customerSettings/customerSettingsReducer';
import localCustomerSettingsSaga from '~/core/customerSettings/localCustomerSettingsSaga';
import { GlobalActivityActions } from '~/core/globalActivity/globalActivityReducer';
import globalActivitySaga from '~/core/globalActivity/globalActivitySaga';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { accountStub } from '~/mocks/stubs/accounts/accountStub';
import { MOCK_AGREEMENTS } from '~/mocks/stubs/agreements/mockAgreements';

const [agreement] = MOCK_AGREEMENTS;

const createAccount = (accountName: string, favoriteMark = false) =>
  accountStub({
    accountCombinedKey: accountName,
    accountName,
    agreementCombinedKey: agreement,
    favoriteMark,
  });

const accountList = [createAccount('Bolig'), createAccount('Ferie'), createAccount('Løn', true)];

function* showBusyOverlayAtOnce() {
  yield* takeEvery(GlobalActivityActions.ADD, function* () {
    yield* put(GlobalActivityActions.transitionInComplete());
  });
}

const openHome = async (
  prepareBank?: (adapter: MockAdapter) => void,
  accounts: readonly object[] = accountList,
) => {
  await storeSecurely(StorageKey.CUSTOMER_SETTINGS, {});
  await storeSecurely(StorageKey.CUSTOMER_ID, 'karen');
  const app = await openMainArea({
    prepareBank: (adapter) => {
      adapter
        .onPost(tarnTestEndpoints.ACCOUNTS)
        .reply(({ data }) => [200, { accountList: data.includes(agreement) ? accounts : [] }]);
      prepareBank?.(adapter);
    },
    routines: [localCustomerSettingsSaga, globalActivitySaga, showBusyOverlayAtOnce],
  });
  const getChoice = () =>
    customerSettingsSelector
      .customerSettings(app.store.getState())
      .dashboardAccountsList.at(-1)
      ?.dashboardAccounts.map(({ id }) => id);
  return { ...app, getChoice };
};

const findOnHome = async (accountName: string) =>
  within(await screen.findByTestId('HomeScene')).findByText(accountName);

const press = async (role: string, name: string) =>
  fireEvent.click(await screen.findByRole(role, { name }));

const closeSettings = async () =>
  fireEvent.click((await screen.findAllByTestId('closeOverlayButton')).at(-1) as HTMLElement);

afterEach(cleanup);

test('customers see their favourites until they choose other accounts, also before other banks answer', async () => {
  const { getChoice } = await openHome((adapter) =>
    adapter.onGet(tarnTestEndpoints.LIST_TINK_CREDENTIALS).reply(() => new Promise(() => {})),
  );
  await findOnHome('Løn');
  expect(getChoice()).toEqual(['Løn']);

  await press('button', 'Konti på forsiden');
  await press('checkbox', 'Ferie');
  await press('checkbox', 'Løn');
  await closeSettings();
  await findOnHome('Ferie');
  await waitFor(() => expect(getChoice()).toEqual(['Ferie']));
});

test.each([
  ['its balance', { balance: null }],
  ['any balance', null],
])(
  'an account without %s is on the home screen by its name, beside the others',
  async (_, missing) => {
    const account = createAccount('Bil', true);
    const accountBalance = missing && { ...account.accountBalance, ...missing };
    await openHome(undefined, [{ ...account, accountBalance }, createAccount('Løn', true)]);
    await findOnHome('Bil');
    await findOnHome('Løn');
  },
);

test('accounts that cannot be read are not missing without a word', async () => {
  await openHome((adapter) => adapter.onPost(tarnTestEndpoints.ACCOUNTS).reply(500));
  await within(await screen.findByTestId('HomeScene')).findByText(/Der skete en fejl/);
});

test('accounts chosen at other banks outlive an outage there', async () => {
  const { getChoice, send, store } = await openHome((adapter) => {
    adapter.onGet(tarnTestEndpoints.LIST_TINK_ACCOUNTS).reply(503);
    adapter.onGet(tarnTestEndpoints.LIST_TINK_CREDENTIALS).reply(503);
  });
  await findOnHome('Løn');
  const settings = customerSettingsSelector.customerSettings(store.getState());
  const dashboardAccounts = [
    { type: DashboardAccountDescriptorType.PSD2, id: 'elsewhere' },
    { type: DashboardAccountDescriptorType.TARN, id: 'Løn' },
  ];
  await send(
    CustomerSettingsReducerActions.setCustomerSettings({
      dashboardAccountsList: settings.dashboardAccountsList.map((choice) => ({
        ...choice,
        dashboardAccounts,
      })),
    }),
  );
  await press('button', 'Konti på forsiden');
  await press('checkbox', 'Ferie');
  await press('checkbox', 'Løn');
  await closeSettings();
  await findOnHome('Ferie');
  expect(getChoice()).toEqual(['elsewhere', 'Ferie']);
});

test('who has no account can leave the choice of accounts again', async () => {
  await openHome((adapter) => {
    adapter.onGet(tarnTestEndpoints.LIST_TINK_ACCOUNTS).reply(200, []);
    adapter.onGet(tarnTestEndpoints.LIST_TINK_CREDENTIALS).reply(200, []);
  }, []);
  await press('button', 'Konti på forsiden');
  await screen.findByText(/^0 \//);
  await closeSettings();
  await waitFor(() => expect(screen.queryByText(/^0 \//)).toBeNull());
});
