import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import type MockAdapter from 'axios-mock-adapter';
import { put, takeEvery } from 'typed-redux-saga';
import { getBankDay } from '~/api/queries/payments/bankClock';
import type { TarnAccount } from '~/api/types/accounts';
import { openMainArea } from '~/app/testing/openMainArea';
import { dateUtc } from '~/base/helpers/dates';
import { refreshAccounts } from '~/core/accountHolders/refreshAccounts';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { GlobalActivityActions } from '~/core/globalActivity/globalActivityReducer';
import globalActivitySaga from '~/core/globalActivity/globalActivitySaga';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { createTransactionsReply } from '~/mocks/backend/createTransactionsReply';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { accountStub } from '~/mocks/stubs/accounts/accountStub';
import { MOCK_AGREEMENTS } from '~/mocks/stubs/agreements/mockAgreements';
import { amount, money } from '~/mocks/stubs/kit/amounts';
import { transactionStub } from '~/mocks/stubs/transactions/transactionStub';
import { screenReader } from '~/platform/screenReader/screenReader';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { OverdraftAgreementSceneMode } from '../overdraft/getAvoidOverdraftAgreementOptions';

const [agreement] = MOCK_AGREEMENTS;
const thisMonth = dateUtc(getBankDay()).startOf('month');

const book = (customizedText: string, value: number, monthsBack = 0) =>
  transactionStub({
    transactionCombinedKey: customizedText,
    customizedText,
    isCombinedPosting: false,
    transactionAmount: money(value, 'DKK'),
    bookingDate: thisMonth.subtract(monthsBack, 'month').format('YYYY-MM-DD'),
  });

const createAccount = (balance: number, currencyCode = 'DKK', name = 'Ferie') => {
  const balances = { balance: amount(balance), balanceDisposable: amount(balance), currencyCode };
  return accountStub({
    accountCombinedKey: name,
    accountName: name,
    agreementCombinedKey: agreement,
    accountBalance: balances,
    nativeBalance: { ...balances, currencyCode: 'DKK' },
    accountPermissions: {
      creditAllowed: true,
      debitAllowed: true,
      overdraftAllowed: true,
      requestAllowed: true,
    },
  });
};

/** The spinner over the app, which nobody draws here. */
function* coverAppAtOnce() {
  yield* takeEvery(GlobalActivityActions.ADD, function* () {
    yield* put(GlobalActivityActions.transitionInComplete());
  });
}

type Bank = { account: TarnAccount; transactions: ReturnType<typeof book>[] };

const answerFrom = (adapter: MockAdapter, bank: Bank) => {
  adapter
    .onPost(tarnTestEndpoints.ACCOUNTS)
    .reply(({ data }) => [200, { accountList: data.includes(agreement) ? [bank.account] : [] }]);
  adapter
    .onPost(tarnTestEndpoints.LIST_TRANSACTIONS)
    .reply(({ data }) => [200, createTransactionsReply(bank.transactions)(JSON.parse(data))]);
};

const openAccountScene = ({ accountCombinedKey }: TarnAccount) =>
  AppNavigationActions.navigateRequest(
    SceneProcedures.accountScene({
      accountCombinedKey,
      colorPairBrandVariation: colorScheme.commonColors.financial,
    }),
  );

const openAccount = async (
  bank: Partial<Bank> = {},
  prepareBank?: (adapter: MockAdapter) => void,
) => {
  const answers = {
    account: createAccount(100),
    transactions: [book('Løn', 300), book('Husleje', -550.5), book('Avis', -20, 1)],
    ...bank,
  };
  const app = await openMainArea({
    routines: [globalActivitySaga, coverAppAtOnce],
    prepareBank: (adapter) => {
      answerFrom(adapter, answers);
      prepareBank?.(adapter);
    },
  });
  await app.send(openAccountScene(answers.account));
  return { ...app, bank: answers };
};

const findBooking = (text: string) =>
  screen.findByRole('button', { name: new RegExp(`^Transaktion: ${text}\\.`) });
const queryBooking = (text: string) =>
  screen.queryByRole('button', { name: new RegExp(`^Transaktion: ${text}\\.`) });

/** Dialogs are drawn over all areas, not by one of them. */
const chooseFromMenu = (title: string) => {
  jest.spyOn(Dialog, 'showActionSheet').mockImplementation(async ({ actions }) => {
    const action = actions.find((each) => each.title === title);
    return { dialogId: 1, payload: { actionId: action?.id ?? 'none' } };
  });
  fireEvent.click(screen.getByTestId('dotMenu'));
};

const opens = <Payload extends object>(
  createScene: (payload: Payload) => SceneConfig,
  payload: Payload,
) =>
  AppNavigationActions.navigateOverlayRequest({
    ...createScene(payload),
    payload: expect.objectContaining(payload),
  });

afterEach(cleanup);

const pullDown = (booking: HTMLElement) => {
  for (let turn = 0; turn < 5; turn += 1) {
    fireEvent.wheel(booking, { deltaY: -40 });
  }
};

test('a pull brings a new balance and new bookings', async () => {
  const { bank } = await openAccount();
  const booking = await findBooking('Løn');
  expect(screen.getAllByText('100,00')).not.toHaveLength(0);
  bank.account = createAccount(75);
  bank.transactions = [book('Kaffe', -25), ...bank.transactions];
  pullDown(booking);
  expect(await findBooking('Kaffe')).toBeTruthy();
  expect(await screen.findAllByText('75,00')).not.toHaveLength(0);
});

test('with a new balance in the overview come the bookings that made it', async () => {
  const { bank, send } = await openAccount();
  await findBooking('Løn');
  await send(AppNavigationActions.goBack());
  await waitFor(() => expect(queryBooking('Løn')).toBeNull());
  bank.account = createAccount(75);
  bank.transactions = [book('Kaffe', -25), ...bank.transactions];
  await refreshAccounts();
  await send(openAccountScene(bank.account));
  expect(await findBooking('Kaffe')).toBeTruthy();
});

test('a pull that fails is told, and leads nobody away from the bookings', async () => {
  let isFailing = false;
  const { actions } = await openAccount({}, (adapter) =>
    adapter
      .onPost(tarnTestEndpoints.LIST_TRANSACTIONS)
      .reply(({ data }) =>
        isFailing ? [400] : [200, createTransactionsReply([book('Løn', 300)])(JSON.parse(data))],
      ),
  );
  const booking = await findBooking('Løn');
  isFailing = true;
  pullDown(booking);
  const findReports = () => actions.filter(({ type }) => type === ErrorHandlerActions.THROW_ERROR);
  await waitFor(() => expect(findReports()).toHaveLength(1));
  expect(findReports()).toMatchObject([{ errorConfig: NO_ACTION_ERROR_CONFIG }]);
  expect(queryBooking('Løn')).toBeTruthy();
});

test('an outage does not pass for an account without bookings, and leads nobody away', async () => {
  const { actions } = await openAccount({}, (adapter) =>
    adapter.onPost(tarnTestEndpoints.LIST_TRANSACTIONS).reply(503),
  );
  expect(await screen.findByText(/^Der skete en fejl/)).toBeTruthy();
  expect(screen.queryByText('Der er ingen posteringer')).toBeNull();
  expect(actions.filter(({ type }) => type === ErrorHandlerActions.THROW_ERROR)).toMatchObject([
    { errorConfig: NO_ACTION_ERROR_CONFIG },
  ]);
});

test('customers who listen to the account hear what they can spend, not what is booked', async () => {
  jest.spyOn(screenReader, 'isEnabled').mockResolvedValueOnce(true);
  const account = createAccount(100);
  const accountBalance = { ...account.accountBalance, balanceDisposable: amount(40) };
  await openAccount({ account: { ...account, accountBalance } });
  expect(await screen.findByText('Disponibelt beløb: 40,00')).toBeTruthy();
});

test('a search finds what is there this month, and says when there is nothing', async () => {
  await openAccount();
  await findBooking('Avis');
  fireEvent.click(screen.getByRole('button', { name: 'Søg i posteringer' }));
  await waitFor(() => expect(queryBooking('Avis')).toBeNull());
  const field = screen.getByPlaceholderText('Søg i posteringer');

  fireEvent.change(field, { target: { value: 'husl' } });
  await waitFor(() => expect(queryBooking('Løn')).toBeNull());
  expect(await findBooking('Husleje')).toBeTruthy();

  fireEvent.change(field, { target: { value: 'avis' } });
  expect(await screen.findByText('Der er ingen posteringer')).toBeTruthy();
});

test('an outage at other banks leaves the account open', async () => {
  const { actions } = await openAccount({}, (adapter) =>
    adapter.onGet(tarnTestEndpoints.LIST_TINK_ACCOUNTS).reply(503),
  );
  expect(await findBooking('Løn')).toBeTruthy();
  expect(actions.filter(({ type }) => /error/i.test(type))).toEqual([]);
});

test('selected bookings are added up and paid', async () => {
  const { store, actions } = await openAccount();
  await findBooking('Løn');
  chooseFromMenu('Vælg posteringer');
  await screen.findByRole('button', { name: 'Ryd valg' });
  fireEvent.click(await findBooking('Løn'));
  fireEvent.click(await findBooking('Husleje'));
  expect(await screen.findByText('-250,50')).toBeTruthy();
  expect(store.getState().appStatus.showTabs).toBe(false);

  fireEvent.click(screen.getByRole('button', { name: 'Overfør sum' }));
  expect(actions).toContainEqual(
    opens(SceneProcedures.paymentV2Scene, { values: { amount: 250.5 } }),
  );
  await waitFor(() => expect(store.getState().appStatus.showTabs).toBe(true));
});

test('rows that a search finds join those that are selected already', async () => {
  await openAccount();
  await findBooking('Avis');
  chooseFromMenu('Vælg posteringer');
  await screen.findByRole('button', { name: 'Ryd valg' });
  fireEvent.click(await findBooking('Avis'));
  fireEvent.click(screen.getByRole('button', { name: 'Søg i posteringer' }));
  await waitFor(() => expect(queryBooking('Avis')).toBeNull());
  fireEvent.click(await findBooking('Husleje'));
  expect(await screen.findByText('Total sum (2)')).toBeTruthy();
  expect(screen.getByText('-570,50')).toBeTruthy();
});

test('a sum in another currency starts no payment in the national one', async () => {
  await openAccount({ account: createAccount(100, 'EUR') });
  await findBooking('Løn');
  chooseFromMenu('Vælg posteringer');
  await screen.findByRole('button', { name: 'Ryd valg' });
  expect(screen.queryByRole('button', { name: 'Overfør sum' })).toBeNull();
});

const refer = (account: string) => ({
  account,
  accountName: account,
  bankAccountNumber: { accountNumber: '4170235', clearingNumber: '6690' },
});

test.each<[string, string, string, OverdraftAgreementSceneMode | undefined]>([
  ['protected', 'Ferie', 'Andre', 'Edit'],
  ['in no agreement', 'Andre', 'Flere', 'Create'],
  ['used for coverage', 'Andre', 'Ferie', undefined],
])('avoiding overdrafts on an account that is %s', async (_, protectedOne, coverage, sceneMode) => {
  const showModal = jest.spyOn(Dialog, 'showModal').mockResolvedValue({ dialogId: 1 });
  const sweepAgreement = {
    sweepAgreement: 'sweep',
    protectedAccount: refer(protectedOne),
    coverageAccounts: [refer(coverage)],
  };
  const { actions } = await openAccount({}, (adapter) =>
    adapter
      .onPost(tarnTestEndpoints.LIST_AVOID_OVERDRAFT_AGREEMENTS)
      .reply(200, { reverseSweeps: [{ agreement, sweepAgreements: [sweepAgreement] }] }),
  );
  await findBooking('Løn');
  chooseFromMenu('Undgå overtræk');
  await waitFor(() =>
    sceneMode
      ? expect(actions).toContainEqual(
          opens(SceneProcedures.overdraftAgreementScene, { sceneMode }),
        )
      : expect(showModal).toHaveBeenCalled(),
  );
});
