import { QueryClient } from '@tanstack/react-query';
import { tarnTransactionSelector } from '~/api/dormant/entities/transactionReducer';
import { transactionSearchSelector } from '~/api/dormant/entities/transactionSearchResultsReducer';
import { convertVyxSearchArgumentsToTink } from '~/api/queries/transactions/convertVyxSearchArgumentsToTink';
import type { TarnAccount } from '~/api/types/accounts';
import type { TinkAccount } from '~/api/types/tink';
import { createFakeVyxApi, settle } from '~/app/testing/createFakeVyxApi';
import { createTestStore } from '~/app/testing/createTestStore';
import { dispatchAndCatchError } from '~/core/requests/putAndWait';
import { type FetchTransactionsPayload, TransactionSagaActions } from './TransactionSagaActions';
import transactionSaga from './transactionSaga';

const tarnAccount = { accountCombinedKey: 'a', ownerList: [{}] } as unknown as TarnAccount;
const tinkAccount = { accountCombinedKey: 't', id: 't' } as TinkAccount;

const transaction = (key: string, text = '') => ({
  transactionCombinedKey: key,
  transactionText: text,
  isReconciled: false,
});

const tinkResult = (id: string) => ({
  transaction: {
    id,
    accountId: 't',
    amount: 1,
    originalDate: Date.UTC(2026, 0, 2),
    currencyDenominatedAmount: { currencyCode: 'DKK' },
  },
});

const startApp = () => {
  const { vyxApi, calls, nextCall } = createFakeVyxApi();
  const { store, actions } = createTestStore(() =>
    transactionSaga({ vyxApi, queryClient: new QueryClient() }),
  );
  const fetch = (payload: FetchTransactionsPayload) =>
    dispatchAndCatchError(store.dispatch, TransactionSagaActions.fetchTransactions, payload);
  const update = (transactionCombinedKey: string, fields: object = { reconciliation: true }) =>
    dispatchAndCatchError(store.dispatch, TransactionSagaActions.updateTransactionRequest, {
      transactionCombinedKey,
      ...fields,
    });
  const search = (account: string) =>
    transactionSearchSelector.bySearchArguments(store.getState(), account);
  const isUpdating = (key: string) =>
    tarnTransactionSelector.isUpdating(store.getState().entities.transactions, key);
  const stored = () => store.getState().entities.transactions;
  return { calls, nextCall, actions, fetch, update, search, isUpdating, stored };
};

describe('transactions of an account at the bank', () => {
  it('come page by page, or all at once', async () => {
    const { fetch, nextCall, search, stored } = startApp();
    const all = fetch({ account: tarnAccount, fetchAll: true });
    nextCall().succeed({ transactionList: [transaction('1')], scrollKey: 'next' });
    await settle();
    const secondPage = nextCall();
    expect(secondPage.args).toEqual([
      expect.objectContaining({ accountCombinedKey: 'a', scrollKey: 'next', numTransPerPage: 20 }),
    ]);
    secondPage.succeed({ transactionList: [transaction('2')] });
    const expected = ['1', '2'].map((key) => ({ ...transaction(key), accountCombinedKey: 'a' }));
    expect(await all).toEqual(expected);
    expect(search('a')).toEqual({ transactions: expected, pagingValue: undefined });

    const page = fetch({ account: tarnAccount });
    const incoming = [transaction('2', 'changed'), transaction('3')];
    nextCall().succeed({ transactionList: incoming, scrollKey: 'more' });
    await page;
    expect(search('a')?.pagingValue).toBe('more');
    expect(search('a')?.transactions).toHaveLength(2);
    expect(stored().allIds).toEqual(['1', '2', '3']);
    expect(stored().byId[2]?.transactionText).toBe('');
  });

  it('are not stored when a newer search has taken over between two pages', async () => {
    const { fetch, nextCall, calls, stored } = startApp();
    const older = fetch({ account: tarnAccount, fetchAll: true });
    nextCall().succeed({ transactionList: [transaction('1')], scrollKey: 'next' });
    await settle();
    const lateCall = nextCall();
    const newer = fetch({ account: tarnAccount });
    nextCall().succeed({ transactionList: [transaction('9')] });
    await newer;
    lateCall.succeed({ transactionList: [transaction('2')], scrollKey: 'more' });
    await settle();
    expect(await older).toEqual(await newer);
    expect(stored().allIds).toEqual(['9']);
    expect(calls).toHaveLength(0);
  });
});

describe('transactions at another bank', () => {
  it.each([
    [40, 41],
    [undefined, undefined],
  ])('after the offset %s come those from %s', async (offset, next) => {
    const { fetch, nextCall, search } = startApp();
    const page = fetch({ account: tinkAccount, pagingValue: offset, numTransPerPage: 1 });
    const { args, succeed } = nextCall();
    expect(args).toEqual([{ accounts: ['t'], sort: 'DATE', limit: 1, offset }]);
    succeed({ results: [tinkResult('1')], query: { offset } });
    expect(await page).toEqual([
      expect.objectContaining({ id: '1', accountCombinedKey: 't', bookingDate: '2026-01-02' }),
    ]);
    expect(search('t')?.pagingValue).toBe(next);
  });

  it('are searched by the whole days of the phone', () => {
    const searchArguments = { fromDate: '2026-03-29', toDate: '2026-03-29' };
    expect(convertVyxSearchArgumentsToTink(searchArguments)).toEqual({
      startDate: new Date(2026, 2, 29).getTime(),
      endDate: new Date(2026, 2, 29, 23, 59, 59).getTime(),
    });
    expect(convertVyxSearchArgumentsToTink({})).toEqual({ startDate: null, endDate: null });
    expect(convertVyxSearchArgumentsToTink()).toEqual({});
  });
});

it.each([
  [tarnAccount, 5, 'Unexpected TArn scroll key value: 5'],
  [tinkAccount, 'key', 'Unexpected Tink offset value: key'],
  [{ accountCombinedKey: 'x' } as TinkAccount, undefined, 'Expected an account'],
])('a request that makes no sense fails before it is sent', async (account, pagingValue, error) => {
  const { fetch, calls } = startApp();
  await expect(fetch({ account, pagingValue })).rejects.toThrow(error);
  expect(calls).toHaveLength(0);
});

describe('updates of one transaction', () => {
  const startWithTransaction = async () => {
    const app = startApp();
    const page = app.fetch({ account: tarnAccount });
    app.nextCall().succeed({ transactionList: [transaction('1')] });
    await page;
    return app;
  };

  it('go one after the other, and of those that wait only the newest is sent', async () => {
    const { update, nextCall, calls, stored, search, isUpdating } = await startWithTransaction();
    const first = update('1');
    const second = update('1', { reconciliation: false });
    const replaced = expect(second).rejects.toThrow('newer');
    const third = update('1', { reconciliation: false, text: 'third' });
    await replaced;
    const other = update('2');
    const [firstCall, otherCall] = [nextCall(), nextCall()];
    expect(calls).toHaveLength(0);

    firstCall.succeed('done');
    expect(await first).toBe('done');
    await settle();
    expect(stored().byId[1]?.isReconciled).toBe(true);
    expect(isUpdating('1')).toBe(true);

    const thirdCall = nextCall();
    expect(thirdCall.args).toEqual([expect.objectContaining({ text: 'third' })]);
    expect(calls).toHaveLength(0);
    thirdCall.succeed();
    otherCall.succeed();
    await Promise.all([third, other]);
    await settle();
    expect(search('a')?.transactions[0]).toMatchObject({ isReconciled: false });
    expect([isUpdating('1'), isUpdating('2')]).toEqual([false, false]);
  });

  it.each([
    ['that changes no mark of the stored record', '1', { text: 'new' }, 'succeed'],
    ['of a transaction that is not stored', 'unknown', undefined, 'succeed'],
    ['that failed', '1', undefined, 'fail'],
  ] as const)('are not held up by one %s', async (_case, key, fields, end) => {
    const { update, nextCall, calls, stored, isUpdating } = await startWithTransaction();
    const first = update(key, fields).catch(() => 'failed');
    const waiting = update(key);
    nextCall()[end](new Error('Offline'));
    await first;
    await settle();
    expect(stored().byId[1]?.isReconciled).toBe(false);
    expect(calls).toHaveLength(1);

    const alsoWaiting = update(key);
    expect(calls).toHaveLength(1);
    nextCall().succeed();
    await waiting;
    await settle();
    nextCall().succeed();
    await alsoWaiting;
    await settle();
    expect(isUpdating(key)).toBe(false);
  });
});
