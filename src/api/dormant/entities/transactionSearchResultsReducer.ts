import type { PagingValue } from '~/api/dormant/requests/TransactionSagaActions';
import { updateCollection } from '~/api/entities/collections';
import { hashContent } from '~/api/entities/hashContent';
import type { TinkTransaction } from '~/api/types/tink';
import type { TarnTransaction, TransactionSearchArguments } from '~/api/types/transactions';
import type { RootState } from '~/app/store/rootReducer';
import { createAction } from '~/base/createAction';

export const TRANSACTION_SEARCH_RESULTS_ACTION_CATEGORY = 'transaction-search-results';
export const ADD = 'transaction-search-results/ADD';
export const UPDATE = 'transaction-search-results/UPDATE';

type AnyTransaction = TarnTransaction | TinkTransaction;

export const TransactionSearchResultsActions = {
  ADD,
  add: (
    accountId: string,
    transactions: readonly AnyTransaction[],
    searchArguments: TransactionSearchArguments,
    pagingValue?: PagingValue,
  ) => createAction(ADD, { accountId, transactions, searchArguments, pagingValue }),
  update: (transaction: AnyTransaction) => createAction(UPDATE, { transaction }),
} as const;

type TransactionSearchResult = {
  /** The page fetched last. */
  readonly transactions: readonly AnyTransaction[];
  readonly pagingValue?: PagingValue;
};

export type TransactionSearchResultsState = Record<string, TransactionSearchResult>;

const initialState: TransactionSearchResultsState = {};

export const getHashFromSearchArguments = (
  accountId: string,
  searchArguments: TransactionSearchArguments = {},
): string => hashContent({ ...searchArguments, accountId });

export const transactionSearchResultsReducer = (
  state = initialState,
  action: ReturnType<
    typeof TransactionSearchResultsActions.add | typeof TransactionSearchResultsActions.update
  >,
): TransactionSearchResultsState => {
  switch (action.type) {
    case ADD: {
      const { accountId, searchArguments, transactions, pagingValue } = action;
      const key = getHashFromSearchArguments(accountId, searchArguments);
      return { ...state, [key]: { transactions, pagingValue } };
    }
    case UPDATE:
      return Object.fromEntries(
        Object.entries(state).map(([key, result]) => [
          key,
          {
            ...result,
            transactions: updateCollection(
              result.transactions,
              action.transaction,
              'transactionCombinedKey',
            ),
          },
        ]),
      );
    default:
      return state;
  }
};

export const transactionSearchSelector = {
  bySearchArguments: (
    state: RootState,
    accountId: string,
    searchArguments?: TransactionSearchArguments,
  ): TransactionSearchResult | undefined =>
    state.entities.transactionSearchResults[getHashFromSearchArguments(accountId, searchArguments)],
};
