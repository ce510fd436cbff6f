import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import type { ListTransactionsResponse, TarnTransaction } from '~/api/types/transactions';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { DemoAccount } from '~/mocks/customer/DemoCustomer';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { transactionStub } from '~/mocks/stubs/transactions/transactionStub';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';
import { useTarnAccountData } from './useTarnAccountData';

type Options = Parameters<typeof useTarnAccountData>[0];

const closedSearch: Options = {
  accountCombinedKey: DemoAccount.SALARY,
  isFuturePaymentsEnabled: false,
  isLoanAccount: false,
  searchArguments: {},
  isScreenReaderEnabled: false,
  historicalTransactionsTitle: 'Earlier',
};

const openAccount = (options: Partial<Options> = {}, dataContext = dataContextMockDK) => {
  const { api } = createMockedVyxApi();
  const getLoan = jest
    .spyOn(api, 'getLoanAccountDetails')
    .mockResolvedValue({ accountCombinedKey: 'account', loanInformation: {} });
  VyxApiProvider.api = api;
  VyxApiProvider.authApi = {} as never;
  const { store, actions } = createTestStore();
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(dataContext));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <VyxApiProvider>{children}</VyxApiProvider>
    </Provider>
  );
  const view = renderHook((props: Options) => useTarnAccountData(props), {
    initialProps: { ...closedSearch, ...options },
    wrapper,
  });
  return { ...view, api, getLoan, actions };
};

afterEach(() => queryClient.clear());

test.each([
  ['Danish account', {}, dataContextMockDK, []],
  [
    'Danish account with what lies ahead',
    { isFuturePaymentsEnabled: true },
    dataContextMockDK,
    ['Future', 'Standard'],
  ],
  ['Norwegian account', {}, dataContextMockNO, ['Reservation']],
  [
    'search in a Norwegian account',
    { searchArguments: { fromDate: '2026-01-01' } },
    dataContextMockNO,
    [],
  ],
  [
    'Norwegian account with what lies ahead',
    { isFuturePaymentsEnabled: true },
    dataContextMockNO,
    ['Future', 'Standard', 'Reservation'],
  ],
  [
    'loan',
    { isFuturePaymentsEnabled: true, isLoanAccount: true },
    dataContextMockNO,
    ['LoanRepayment', 'Standard'],
  ],
])('before its months, a %s lists %j', async (_name, options, dataContext, expected) => {
  const { result } = openAccount(options, dataContext);
  await waitFor(() => expect(result.current.hasTransactions).toBe(true));
  await waitFor(() =>
    expect(
      result.current.accountListSections
        .filter(({ sectionDateSortkey }) => !sectionDateSortkey)
        .map(({ type }) => type),
    ).toEqual(expected),
  );
});

/** A bank with three pages of one transaction each, of which the last names itself as the next. */
const answerWithPages = (api: ReturnType<typeof openAccount>['api']) =>
  jest.spyOn(api, 'listTransactions').mockImplementation(
    (async ({ scrollKey = '1' }: { scrollKey?: string }): Promise<ListTransactionsResponse> => ({
      transactionList: [
        transactionStub({ transactionCombinedKey: scrollKey, isReconciled: false }),
      ],
      scrollKey: scrollKey === '3' ? '3' : String(Number(scrollKey) + 1),
    })) as never,
  );

const getKeys = (transactions: readonly TarnTransaction[]) =>
  transactions.map(({ transactionCombinedKey }) => transactionCombinedKey);

test('more bookings come while scrolling, until there are none', async () => {
  const { result, rerender, api } = openAccount();
  const list = answerWithPages(api);
  await waitFor(() => expect(result.current.hasTransactions).toBe(true));
  queryClient.clear();
  rerender({ ...closedSearch, accountCombinedKey: 'other' });
  for (const keys of [['1'], ['1', '2'], ['1', '2', '3'], ['1', '2', '3']]) {
    await waitFor(() => expect(getKeys(result.current.allTransactions)).toEqual(keys));
    await act(async () => result.current.fetchNextPage());
  }
  expect(list).toHaveBeenCalledTimes(3);
});

test('a page that fails is not asked for again and again', async () => {
  const { result, rerender, api } = openAccount();
  const list = answerWithPages(api);
  rerender({ ...closedSearch, accountCombinedKey: 'other' });
  await waitFor(() => expect(getKeys(result.current.allTransactions)).toEqual(['1']));
  list.mockClear().mockRejectedValue(new Error('outage'));
  for (let turn = 0; turn < 3; turn += 1) {
    await act(async () => result.current.fetchNextPage());
  }
  expect(list).toHaveBeenCalledTimes(1);
  expect(getKeys(result.current.allTransactions)).toEqual(['1']);
});

test('an outage does not pass for an account on which nothing lies ahead', async () => {
  const { result, rerender, api } = openAccount();
  const list = jest.spyOn(api, 'listFuturePaymentsV2').mockRejectedValueOnce(new Error('outage'));
  rerender({ ...closedSearch, isFuturePaymentsEnabled: true });
  await waitFor(() => expect(result.current.isFuturePaymentsMissing).toBe(true));
  expect(result.current.showFuturePayments).toBe(false);
  await act(async () => void result.current.loadFuturePayments());
  await waitFor(() => expect(result.current.hasFuturePaymentItems).toBe(true));
  expect(result.current.showFuturePayments).toBe(true);
  expect(list).toHaveBeenCalledTimes(2);
});

test('what lies ahead is read anew from the list that it came from', async () => {
  const { result, api } = openAccount({ isFuturePaymentsEnabled: true }, dataContextMockNO);
  const norwegian = jest.spyOn(api, 'listFuturePayments');
  const other = jest.spyOn(api, 'listFuturePaymentsV2');
  await waitFor(() => expect(result.current.hasFuturePaymentItems).toBe(true));
  await act(async () => queryClient.invalidateQueries());
  expect(norwegian).toHaveBeenCalledTimes(1);
  expect(other).not.toHaveBeenCalled();
});

test('an outage does not pass for a loan that is paid off', async () => {
  const { result, rerender, getLoan } = openAccount();
  getLoan.mockRejectedValueOnce(new Error('outage'));
  rerender({ ...closedSearch, isFuturePaymentsEnabled: true, isLoanAccount: true });
  await waitFor(() => expect(result.current.isFuturePaymentsMissing).toBe(true));
  expect(result.current.showFuturePayments).toBe(false);
  await act(async () => void result.current.loadFuturePayments());
  await waitFor(() => expect(result.current.showFuturePayments).toBe(true));
});

test('a loan opens without an error if only the list that it does not show fails', async () => {
  const { result, rerender, api, actions } = openAccount();
  jest.spyOn(api, 'listFuturePaymentsV2').mockRejectedValue(new Error('no list for loans'));
  rerender({ ...closedSearch, isFuturePaymentsEnabled: true, isLoanAccount: true });
  await waitFor(() => expect(result.current.showFuturePayments).toBe(true));
  expect(actions.map(({ type }) => type)).not.toContain(ErrorHandlerActions.THROW_ERROR);
});

test('a search for a text finds everything at once, and ends', async () => {
  const { result, rerender, api } = openAccount();
  const list = answerWithPages(api);
  rerender({ ...closedSearch, searchArguments: { searchString: 'rent' } });
  await waitFor(() => expect(getKeys(result.current.allTransactions)).toEqual(['1', '2', '3']));
  expect(list.mock.lastCall?.[0]).toMatchObject({ numTransPerPage: 200, scrollKey: '3' });
});

test('a mark shows at once, and goes when the bank refuses it', async () => {
  const { result, rerender, api } = openAccount();
  answerWithPages(api);
  let refuse = () => {};
  jest.spyOn(api, 'updateTransactionReconciliationStatus').mockReturnValue(
    new Promise((_resolve, reject) => {
      refuse = () => reject(new Error('refused'));
    }),
  );
  rerender({ ...closedSearch, accountCombinedKey: 'other' });
  const isMarked = () => result.current.allTransactions[0]?.isReconciled;
  await waitFor(() => expect(isMarked()).toBe(false));
  act(() => result.current.reconciliationUpdateRequestHandler('1', true));
  await waitFor(() => expect(isMarked()).toBe(true));
  await act(async () => refuse());
  await waitFor(() => expect(isMarked()).toBe(false));
});
