import { QueryObserver } from '@tanstack/react-query';
import type { Action } from 'redux';
import { DELETE_PAYMENT_ITEM_SUCCESS } from '~/api/dormant/requests/paymentItemsSaga';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { convertAgreementsToAccountHolders } from '~/api/queries/accountHolders/convertAgreements';
import { tarnAccountsQueryCategory } from '~/api/queries/accounts/tarnAccountsQueryKeys';
import currencySaga from '~/api/requests/currencies/currencySaga';
import { AgreementTypes, type SelfServiceAgreement } from '~/api/types/agreements';
import { createFakeVyxApi } from '~/app/testing/createFakeVyxApi';
import { createTestStore } from '~/app/testing/createTestStore';
import {
  type FetchDataContextAction,
  SitecoreApiSagaActions,
} from '~/content/client/SitecoreApiSagaActions';
import type { DataContext } from '~/content/dataContext/DataContext';
import { createTestDataContext } from '~/content/dataContext/testing/createTestDataContext';
import { CustomerSettingsReducerActions } from '~/core/customerSettings/customerSettingsReducer';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { SitecoreFeatureFlagStatus } from '~/core/featureFlags/SitecoreFeature';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { LogoutCause } from '~/core/login/LogoutCause';
import { BackgroundFetchingSagaActions } from '~/core/requests/BackgroundFetchingSagaActions';
import backgroundFetchingSaga from './backgroundFetchingSaga';

// The real one ciphers in its own time, which the test's clock does not know.
jest.mock('~/base/storage/secureDeviceStorage', () => ({
  getSecurely: async () => null,
  storeSecurely: async () => undefined,
}));

const { api } = createTestDataContext();
const logout = FlowSagaActions.logout(LogoutCause.MANUAL);

beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

const startApp = (sections: Partial<DataContext> = {}) => {
  const { vyxApi, calls } = createFakeVyxApi();
  VyxApiProvider.api = vyxApi;
  VyxApiProvider.authApi = {} as never;
  const { store, actions } = createTestStore(backgroundFetchingSaga, () =>
    currencySaga({ vyxApi, queryClient }),
  );
  const dataContext = createTestDataContext(sections);
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(dataContext));
  const put = (...list: Action[]) => {
    for (const action of list) {
      store.dispatch(action);
    }
  };
  const polls = () =>
    actions.filter(({ type }) => type === SitecoreApiSagaActions.FETCH_DATA_CONTEXT);
  const operations = () => calls.map(({ operation }) => operation);
  const isCurrent = () => store.getState().appStatus.contextModelFetchedAfterLogin;
  const deliver = () => put(SitecoreApiSagaActions.dataContextSuccess(dataContext));
  return { put, actions, polls, operations, isCurrent, deliver, calls };
};

const login = [
  FlowSagaActions.loginFlowComplete(),
  BackgroundFetchingSagaActions.startBackgroundPolling(),
];

describe('polling the data context', () => {
  it.each([
    [undefined, 30_000],
    [10_000, 30_000],
    [60_000, 60_000],
  ])('with a configured interval of %s waits %s ms', async (configured, interval) => {
    const sections = { api: { ...api, dataContextPollingIntervalMs: configured } };
    const { put, polls, deliver, isCurrent } = startApp(sections);
    put(...login);
    await pass(0);
    expect(polls()).toHaveLength(1);
    expect(isCurrent()).toBe(false);
    deliver();
    await pass(interval - 1);
    expect(isCurrent()).toBe(true);
    expect(polls()).toHaveLength(1);
    await pass(1);
    expect(polls()).toHaveLength(2);
  });

  it('goes on after a failure, which brings no news', async () => {
    const { put, polls, isCurrent } = startApp();
    put(...login);
    await pass(0);
    const [request] = polls() as FetchDataContextAction[];
    put(SitecoreApiSagaActions.refreshFailed(new Error('Offline'), request ? [request] : []));
    await pass(29_000);
    expect(polls()).toHaveLength(1);
    expect(isCurrent()).toBe(false);
    await pass(1_000);
    expect(polls()).toHaveLength(2);
  });

  it('runs once, and ends with the logout', async () => {
    const { put, polls, deliver } = startApp();
    put(...login, BackgroundFetchingSagaActions.startBackgroundPolling());
    await pass(0);
    deliver();
    const before = polls().length;
    await pass(30_000);
    expect(polls()).toHaveLength(before + 1);
    put(logout);
    deliver();
    await pass(300_000);
    expect(polls()).toHaveLength(before + 1);
  });
});

it('refreshes the accounts once for a payment, however often the customer has logged in', async () => {
  const { put } = startApp();
  const refresh = jest.spyOn(queryClient, 'invalidateQueries');
  const pay = () => {
    refresh.mockClear();
    put(BackgroundFetchingSagaActions.onPaymentSuccess());
    return refresh.mock.calls.filter(([filters]) => filters?.queryKey?.[0] === 'accountHolders');
  };
  expect(pay()).toHaveLength(0);
  put(...login);
  expect(pay()).toHaveLength(1);
  put(logout);
  expect(pay()).toHaveLength(0);
  put(...login);
  expect(pay()).toHaveLength(1);
  refresh.mockRestore();
});

it('reads the accounts until the bank answers, without calling a payment failed', async () => {
  const { put, actions } = startApp();
  const readBalance = jest.fn().mockRejectedValueOnce(new Error('Offline')).mockResolvedValue(90);
  const queryKey = [tarnAccountsQueryCategory, 'salary'];
  queryClient.setQueryData(queryKey, 100);
  const observer = new QueryObserver(queryClient, { queryKey, queryFn: readBalance });
  const stopWatching = observer.subscribe(() => undefined);
  put(...login, BackgroundFetchingSagaActions.onPaymentSuccess());
  await pass(1_000);
  expect(queryClient.getQueryData(queryKey)).toBe(100);
  await pass(60_000);
  expect(queryClient.getQueryData(queryKey)).toBe(90);
  expect(readBalance).toHaveBeenCalledTimes(2);
  expect(actions.map(({ type }) => type)).not.toContain(ErrorHandlerActions.THROW_ERROR);
  stopWatching();
});

it('fetches ahead during the login, and nobody minds a failure', async () => {
  const { put, operations, calls } = startApp();
  put(BackgroundFetchingSagaActions.prefetchInitialCustomerData());
  await pass(0);
  expect(operations().sort()).toEqual(
    ['getRoles', 'getUserInformation', 'listSelfServiceAgreements'].sort(),
  );
  for (const { fail } of calls.splice(0)) {
    fail(new Error('Offline'));
  }
  await pass(0);

  put(BackgroundFetchingSagaActions.prefetchInitialDashboardData());
  await pass(0);
  expect(operations().sort()).toEqual([
    'getUserActivity',
    'listBankDays',
    'listCurrencies',
    'listForeignTransferDays',
    'notificationsCount',
  ]);
});

it.each([
  { bankHas: ['shop', 'club'], asksFor: ['shop'] },
  { bankHas: ['club'], asksFor: [] },
])(
  'of a bank that has $bankHas, asks early for the accounts of $asksFor',
  async ({ bankHas, asksFor }) => {
    const agreements = ['shop', ...bankHas].map((agreementCombinedKey) => ({
      agreementCombinedKey,
      primaryOwnerName: agreementCombinedKey,
      selfServiceLayoutType: AgreementTypes.BUSINESS,
    })) as SelfServiceAgreement[];
    const [shop] = convertAgreementsToAccountHolders(agreements).companies;
    const { put, calls } = startApp();
    put(
      CustomerSettingsReducerActions.setCustomerSettings({
        selectedAccountHolders: shop && [shop],
      }),
      BackgroundFetchingSagaActions.prefetchInitialCustomerData(),
    );
    await pass(0);
    calls
      .find(({ operation }) => operation === 'listSelfServiceAgreements')
      ?.succeed({ selfServiceList: agreements.slice(1) });
    await pass(0);
    const requests = calls.filter(({ operation }) => operation === 'listCustomerAccounts');
    expect(requests.map(({ args: [payload] }) => payload)).toEqual(
      asksFor.map((agreementCombinedKey) => ({ selfServiceAgreement: { agreementCombinedKey } })),
    );
  },
);

it('asks for the transfer limit only where the bank has one', async () => {
  const feature = {
    name: SitecoreFeatureFlagName.TRANSFER_LIMIT,
    status: SitecoreFeatureFlagStatus.ENABLED,
  };
  const { put, operations } = startApp({ features: [feature] });
  put(BackgroundFetchingSagaActions.prefetchInitialDashboardData());
  await pass(0);
  expect(operations()).toContain('getTransactionLimit');
});

it('counts anew what waits for the customer after a payment was deleted', async () => {
  const { put, operations } = startApp();
  put(...login, { type: DELETE_PAYMENT_ITEM_SUCCESS });
  await pass(0);
  expect(operations()).toEqual(['notificationsCount']);
});
