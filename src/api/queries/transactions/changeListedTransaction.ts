import type { Query } from '@tanstack/react-query';
import { queryClient } from '~/api/provider/queryClient';
import type { TarnTransaction } from '~/api/types/transactions';
import {
  infiniteListTarnTransactionsQueryCategory,
  type TransactionPages,
} from './useInfiniteListTarnTransactions';

type Fields = Partial<TarnTransaction>;

const queryKey = [infiniteListTarnTransactionsQueryCategory];
const noPages: TransactionPages = { pages: [], pageParams: [] };

const findTransaction = (list: TransactionPages, transactionCombinedKey: string) =>
  list.pages
    .flatMap(({ transactionList }) => transactionList ?? [])
    .find((transaction) => transaction.transactionCombinedKey === transactionCombinedKey);

const withFields = (
  list: TransactionPages,
  transactionCombinedKey: string,
  fields: Fields,
): TransactionPages => ({
  ...list,
  pages: list.pages.map((page) => ({
    ...page,
    transactionList: page.transactionList?.map((transaction) =>
      transaction.transactionCombinedKey === transactionCombinedKey
        ? { ...transaction, ...fields }
        : transaction,
    ),
  })),
});

/** Of every mutation that calls `changeListedTransaction`. */
export const listedTransactionChangeKey = ['changeListedTransaction'];

/** Lists that a change has left incomplete or outdated. */
const outdated = new Set<Query>();

/** Read earlier, a list would lack the changes that the bank has not made yet. */
const readAnewAfterLastChange = () => {
  if (queryClient.isMutating({ mutationKey: listedTransactionChangeKey }) > 1) {
    return;
  }
  for (const query of outdated) {
    const filter = { queryKey: query.queryKey, exact: true };
    if ((query.state.data as TransactionPages | undefined)?.pages.length === 0) {
      // Never loaded: it must not pass for an account without transactions.
      void queryClient.resetQueries(filter);
    } else {
      void queryClient.invalidateQueries(filter);
    }
  }
  outdated.clear();
};

/**
 * Shows a change of one transaction in every list before the bank has made it. A fetch under way
 * would overwrite the change, so it is cancelled. `undo` is for a bank that refuses; `finish` has the
 * outdated lists read again once no other change is under way.
 */
export const changeListedTransaction = async (transactionCombinedKey: string, fields: Fields) => {
  const cache = queryClient.getQueryCache();
  for (const query of cache.findAll({ queryKey })) {
    const { fetchStatus, isInvalidated, data } = query.state;
    if (fetchStatus !== 'idle' || isInvalidated || !data) {
      outdated.add(query);
    }
  }
  await queryClient.cancelQueries({ queryKey });

  const lists = cache.findAll({ queryKey }).map((query) => {
    const previous = query.state.data as TransactionPages | undefined;
    const updatedAt = query.state.dataUpdatedAt;
    const written = queryClient.setQueryData<TransactionPages>(
      query.queryKey,
      withFields(previous ?? noPages, transactionCombinedKey, fields),
      { updatedAt },
    );
    return { query, previous, updatedAt, written };
  });

  // A logout has emptied the cache: what it held must not come back.
  const getRemaining = () => lists.filter(({ query }) => cache.get(query.queryHash) === query);

  const undo = () => {
    for (const { query, previous, updatedAt, written } of getRemaining()) {
      const current = query.state.data as TransactionPages | undefined;
      const before = previous && findTransaction(previous, transactionCombinedKey);
      if (current === written && query.state.fetchStatus === 'idle') {
        queryClient.setQueryData(query.queryKey, previous, { updatedAt });
      } else if (current && before) {
        // Other changes or pages have come since: they stay, and the bank knows the rest.
        const oldFields = Object.fromEntries(
          Object.keys(fields).map((name) => [name, before[name as keyof Fields]]),
        );
        queryClient.setQueryData(
          query.queryKey,
          withFields(current, transactionCombinedKey, oldFields),
          { updatedAt: query.state.dataUpdatedAt },
        );
        outdated.add(query);
      }
    }
  };

  return { undo, finish: readAnewAfterLastChange };
};

export type ListedTransactionChange = Awaited<ReturnType<typeof changeListedTransaction>>;
