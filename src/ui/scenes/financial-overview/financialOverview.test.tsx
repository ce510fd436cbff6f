import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import type MockAdapter from 'axios-mock-adapter';
import { queryClient } from '~/api/provider/queryClient';
import { tinkAccountHoldersQueryCategory } from '~/api/queries/aggregatedAccounts/useTinkAccountHolders';
import { infiniteListTarnTransactionsQueryCategory } from '~/api/queries/transactions/useInfiniteListTarnTransactions';
import type { TarnAccount } from '~/api/types/accounts';
import { TinkMarket } from '~/api/types/tink';
import { findSeen } from '~/app/testing/findSeen';
import { openMainArea } from '~/app/testing/openMainArea';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { dataContextMockSE } from '~/mocks/dataContext/dataContextMockSE';
import { accountStub } from '~/mocks/stubs/accounts/accountStub';
import { MOCK_AGREEMENTS } from '~/mocks/stubs/agreements/mockAgreements';
import { amount } from '~/mocks/stubs/kit/amounts';
import { TinkSignupReducerActions } from '~/ui/scenes/aggregated-accounts/shared/tinkSignupReducer';

const openOverview = async (options?: Parameters<typeof openMainArea>[0]) => {
  const app = await openMainArea(options);
  const { N5_FINANCIAL_OVERVIEW_TAB } = N5MainTabNavigationRoutes;
  await app.send(AppNavigationActions.navigateTabRequest(N5_FINANCIAL_OVERVIEW_TAB));
  return app;
};

const findAccounts = () => screen.findAllByRole('button', { name: /Kontonummer/ });

const [agreement] = MOCK_AGREEMENTS;

/** The accounts of one of the customer's agreements; the other has none. */
const answerAccounts = (adapter: MockAdapter, getAccounts: () => readonly TarnAccount[]) =>
  adapter
    .onPost(tarnTestEndpoints.ACCOUNTS)
    .reply(({ data }) => [200, { accountList: data.includes(agreement) ? getAccounts() : [] }]);

const createAccount = (accountName: string, balance: number, currencyCode: string) => {
  const accountBalance = {
    balance: amount(balance),
    balanceDisposable: amount(balance),
    currencyCode,
  };
  return accountStub({
    accountCombinedKey: accountName,
    accountName,
    agreementCombinedKey: agreement,
    accountBalance,
  });
};

/** Turns the wheel over a list that lies at its top. */
const pullDown = (element: HTMLElement) => {
  for (let turn = 0; turn < 5; turn += 1) {
    fireEvent.wheel(element, { deltaY: -40 });
  }
};

afterEach(cleanup);

it.each([
  ['Danish', dataContextMockDK, 'Karen Lykke Birkedal', true],
  ['Norwegian', dataContextMockNO, 'Ingrid Haugestad', false],
  ['Swedish', dataContextMockSE, 'Elsa Björkdal', true],
])('a %s bank shows what its content says', async (_, dataContext, customer, hasMortgages) => {
  await openOverview({ dataContext });
  await screen.findAllByText(customer);
  expect(screen.queryAllByRole('button', { name: /Kontonummer/ })).not.toHaveLength(0);
  await waitFor(() => expect(screen.queryAllByText(/^Zudez$/i).length > 0).toBe(hasMortgages));
});

it('an outage at the other banks leaves customers their own accounts', async () => {
  await openOverview({
    prepareBank: (adapter) => {
      adapter.onGet(tarnTestEndpoints.LIST_TINK_ACCOUNTS).reply(503);
      adapter.onGet(tarnTestEndpoints.LIST_TINK_CREDENTIALS).reply(503);
    },
  });
  expect(await findAccounts()).not.toHaveLength(0);
});

it('an outage at the other banks leads nobody away from an agreement without accounts', async () => {
  const { send, actions } = await openOverview({
    prepareBank: (adapter) => adapter.onGet(tarnTestEndpoints.LIST_TINK_ACCOUNTS).reply(503),
  });
  const payload = { selfServiceAgreement: 'without accounts' };
  await send(
    AppNavigationActions.navigateOverlayRequest(
      SceneProcedures.accountOrderOverviewScene(payload, true),
    ),
  );
  await screen.findByTestId(SceneType.ACCOUNT_ORDER_OVERVIEW);
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(actions).not.toContainEqual(
    ErrorHandlerActions.throwError(expect.anything(), NAVIGATE_TO_POST_COMPANY_SELECTOR),
  );
});

it.each([
  ['the accounts', tarnTestEndpoints.LIST_TINK_ACCOUNTS],
  ['the connections', tarnTestEndpoints.LIST_TINK_CREDENTIALS],
])('without %s, accounts at other banks are not missing without a word', async (_, endpoint) => {
  const { send } = await openOverview({
    prepareBank: (adapter) => {
      answerAccounts(adapter, () => [createAccount('Ferie', 100, 'DKK')]);
      adapter.onGet(endpoint).reply(503);
    },
  });
  await send(TinkSignupReducerActions.setMarket(TinkMarket.DK));
  await queryClient.refetchQueries({ queryKey: [tinkAccountHoldersQueryCategory] });
  await screen.findByText('Fejl');
});

it('accounts that the bank did not give are told as missing, and asked for again', async () => {
  let bank: MockAdapter | undefined;
  const { send } = await openOverview({
    dataContext: dataContextMockNO,
    prepareBank: (adapter) => {
      bank = adapter;
      adapter.onPost(tarnTestEndpoints.ACCOUNTS).reply(503);
    },
  });
  await screen.findAllByText('Fejl');
  answerAccounts(assertExists(bank), () => [createAccount('Ferie', 100, 'NOK')]);
  const { N5_HOME_TAB, N5_FINANCIAL_OVERVIEW_TAB } = N5MainTabNavigationRoutes;
  await send(AppNavigationActions.navigateTabRequest(N5_HOME_TAB));
  await send(AppNavigationActions.navigateTabRequest(N5_FINANCIAL_OVERVIEW_TAB));
  await screen.findAllByText('100,00');
  expect(screen.queryByText('Fejl')).toBeNull();
});

it('pulling the accounts down shows their new balances', async () => {
  let balance = 100;
  await openOverview({
    dataContext: dataContextMockNO,
    prepareBank: (adapter) =>
      answerAccounts(adapter, () => [createAccount('Ferie', balance, 'NOK')]),
  });
  const shownBalance = await findSeen('100,00');
  balance = 250;
  pullDown(shownBalance);
  expect(await findSeen('250,00')).toBeTruthy();
});

it('a pressed account asks for its bookings before its screen does, which takes them over', async () => {
  const bookings = { queryKey: [infiniteListTarnTransactionsQueryCategory] };
  await openOverview();
  const [account] = await findAccounts();
  fireEvent.click(assertExists(account));
  expect(queryClient.isFetching(bookings)).toBe(1);
  await screen.findByTestId('dotMenu');
  expect(queryClient.getQueryCache().findAll(bookings)).toHaveLength(1);
});

it('accounts whose owners the bank leaves out are listed', async () => {
  const account = { ...createAccount('Løn', 10, 'DKK'), ownerList: null };
  await openOverview({
    prepareBank: (adapter) => answerAccounts(adapter, () => [account as never]),
  });
  await screen.findByRole('button', { name: /^Løn/ });
});

it('balances bear their currency as soon as it differs', async () => {
  const accounts = [createAccount('Ferie', 100, 'DKK'), createAccount('Paris', 20, 'EUR')];
  await openOverview({
    prepareBank: (adapter) => answerAccounts(adapter, () => accounts),
  });
  expect(await findSeen('100,00 DKK')).toBeTruthy();
  expect(await findSeen('20,00 EUR')).toBeTruthy();
});

it('customers with several agreements see the order of the accounts of each', async () => {
  await openOverview();
  fireEvent.click(await screen.findByRole('button', { name: 'Sortér konti' }));
  const agreements = await screen.findAllByRole('button', { name: /Asger Birkedal/ });
  fireEvent.click(agreements.at(-1) as HTMLElement);
  await waitFor(() => expect(screen.getAllByText(/^KONTI$/i).length).toBeGreaterThan(0));
  expect(await screen.findAllByText(/ DKK$/)).not.toHaveLength(0);
});
