import { queryClient } from '~/api/provider/queryClient';
import type { TarnTransaction } from '~/api/types/transactions';
import { settle } from '~/app/testing/createFakeVyxApi';
import { changeListedTransaction, listedTransactionChangeKey } from './changeListedTransaction';
import {
  infiniteListTarnTransactionsQueryKey,
  type TransactionPages,
} from './useInfiniteListTarnTransactions';

const getKey = (searchString?: string) =>
  infiniteListTarnTransactionsQueryKey({
    accountCombinedKey: 'account',
    searchArguments: { searchString },
  });
const createPages = (...keys: string[]): TransactionPages => ({
  pages: [
    {
      scrollKey: 'next',
      transactionList: keys.map(
        (transactionCombinedKey) =>
          ({ transactionCombinedKey, isReconciled: false }) as TarnTransaction,
      ),
    },
  ],
  pageParams: [undefined],
});
const readMarks = (key = getKey()) =>
  queryClient
    .getQueryData<TransactionPages>(key)
    ?.pages.flatMap(({ transactionList }) => transactionList?.map((item) => item.isReconciled));
const mark = (transactionCombinedKey: string) =>
  changeListedTransaction(transactionCombinedKey, { isReconciled: true });

/** A fetch of the list, which the bank answers when the test says. */
const load = () => {
  let answer = () => {};
  const queryFn = () =>
    new Promise<TransactionPages>((resolve) => {
      answer = () => resolve(createPages());
    });
  queryClient.fetchQuery({ queryKey: getKey(), queryFn }).catch(() => {});
  return { answer: () => answer() };
};

const createAnswer = () => {
  let accept = () => {};
  let refuse = (_error: Error) => {};
  const promise = new Promise<void>((resolve, reject) => {
    accept = resolve;
    refuse = reject;
  });
  return { promise, accept, refuse };
};

beforeEach(() => queryClient.clear());

test('a change shows in every list, and a refusal leaves all as they were', async () => {
  const search = getKey('rent');
  queryClient.setQueryData(getKey(), createPages('a', 'b'), { updatedAt: 1000 });
  queryClient.setQueryData(search, createPages('b'), { updatedAt: 2000 });

  const change = await mark('b');
  expect([readMarks(), readMarks(search)]).toEqual([[false, true], [true]]);
  expect(queryClient.getQueryState(search)).toMatchObject({ dataUpdatedAt: 2000 });

  change.undo();
  change.finish();
  expect(queryClient.getQueryData(getKey())).toEqual(createPages('a', 'b'));
  expect(queryClient.getQueryState(getKey())).toMatchObject({
    dataUpdatedAt: 1000,
    isInvalidated: false,
  });
});

test('a list that was loading does not end up empty', async () => {
  const { answer } = load();
  await settle();

  const change = await mark('a');
  answer();
  await settle();
  change.finish();

  expect(queryClient.getQueryState(getKey())).toMatchObject({ data: undefined, status: 'pending' });
});

test('a refresh that the change cuts off is made up for', async () => {
  queryClient.setQueryData(getKey(), createPages('a'), { updatedAt: 1000 });
  load();
  await settle();

  const change = await mark('a');
  change.finish();

  expect(readMarks()).toEqual([true]);
  expect(queryClient.getQueryState(getKey())?.isInvalidated).toBe(true);
});

test('the failure of one change undoes neither another nor a page loaded meanwhile', async () => {
  queryClient.setQueryData(getKey(), createPages('a', 'b'));
  const refused = await mark('a');
  await mark('b');
  queryClient.setQueryData<TransactionPages>(getKey(), (list) => ({
    pages: [...(list?.pages ?? []), ...createPages('c').pages],
    pageParams: [undefined, 'next'],
  }));

  refused.undo();
  refused.finish();

  expect(readMarks()).toEqual([false, true, false]);
});

test('lists are read anew after the last of several changes, not before', async () => {
  const bank = { a: createAnswer(), b: createAnswer() };
  const change = (transactionCombinedKey: 'a' | 'b') =>
    queryClient
      .getMutationCache()
      .build(queryClient, {
        mutationKey: listedTransactionChangeKey,
        mutationFn: () => bank[transactionCombinedKey].promise,
        onMutate: () => mark(transactionCombinedKey),
        onError: (_error, _payload, listed) => listed?.undo(),
        onSettled: (_answer, _error, _payload, listed) => listed?.finish(),
      })
      .execute(undefined)
      .catch(() => {});
  const isRead = () => queryClient.getQueryState(getKey())?.isInvalidated;
  queryClient.setQueryData(getKey(), createPages('a', 'b'));
  const changes = [change('a'), change('b')];
  await settle();

  bank.a.refuse(new Error('Refused'));
  await changes[0];
  expect([readMarks(), isRead()]).toEqual([[false, true], false]);

  bank.b.accept();
  await changes[1];
  expect([readMarks(), isRead()]).toEqual([[false, true], true]);
});

test('a refusal that comes after the logout brings nothing back', async () => {
  queryClient.setQueryData(getKey(), createPages('a'));
  const refused = await mark('a');
  queryClient.clear();
  refused.undo();
  refused.finish();
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
});
