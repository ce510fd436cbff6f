import {
  type TransactionSagaActions,
  UPDATE_TRANSACTION_REQUEST,
} from '~/api/dormant/requests/TransactionSagaActions';
import {
  isUpdatingSelector,
  type UpdatingEntity,
  updateCollection,
  withRecords,
} from '~/api/entities/collections';
import type { TarnTransaction } from '~/api/types/transactions';
import type { RootState } from '~/app/store/rootReducer';
import { createAction } from '~/base/createAction';
import { memoizeLatest } from '~/base/helpers/memoizeLatest';

export const TRANSACTION_ACTION_CATEGORY = 'transaction';
export const SET = 'transaction/SET';
export const UPDATE = 'transaction/UPDATE';
const RELEASE = 'transaction/RELEASE';

export const TransactionsActions = {
  SET,
  UPDATE,
  set: (transactions: readonly TarnTransaction[], accountId: string) =>
    createAction(SET, { transactions, accountId }),
  update: (transaction: TarnTransaction) => createAction(UPDATE, { transaction }),
  /** No update of this transaction is on its way any more, however it ended. */
  release: (transactionCombinedKey: string) => createAction(RELEASE, { transactionCombinedKey }),
} as const;

export type TransactionsState = {
  all: readonly TarnTransaction[];
  byId: Record<string, TarnTransaction>;
  allIds: readonly string[];
  updating: readonly UpdatingEntity[];
};

const initialState: TransactionsState = { all: [], byId: {}, allIds: [], updating: [] };

const keyField = 'transactionCombinedKey';

const withoutMarks = (state: TransactionsState, key: string): TransactionsState => ({
  ...state,
  updating: state.updating.filter(({ id }) => id !== key),
});

/** Of a transaction that arrives again, the copy that is stored already stays. */
const addNew = (state: TransactionsState, incoming: readonly TarnTransaction[]) =>
  withRecords(
    state,
    [
      ...state.all,
      ...incoming.filter(({ transactionCombinedKey }) => !state.byId[transactionCombinedKey]),
    ],
    keyField,
  );

export const transactionReducer = (
  state = initialState,
  action: ReturnType<
    | typeof TransactionsActions.set
    | typeof TransactionsActions.update
    | typeof TransactionsActions.release
    | typeof TransactionSagaActions.updateTransactionRequest
  >,
): TransactionsState => {
  switch (action.type) {
    case SET:
      return addNew(state, action.transactions);
    case UPDATE_TRANSACTION_REQUEST: {
      const { transactionCombinedKey: id, reconciliation } = action.request.payload;
      const updatedProperties = reconciliation === undefined ? [] : ['isReconciled'];
      return { ...state, updating: [...state.updating, { id, updatedProperties }] };
    }
    case UPDATE:
      return withoutMarks(
        withRecords(state, updateCollection(state.all, action.transaction, keyField), keyField),
        action.transaction.transactionCombinedKey,
      );
    case RELEASE:
      return withoutMarks(state, action.transactionCombinedKey);
    default:
      return state;
  }
};

const selectByAccount = memoizeLatest(
  (all: readonly TarnTransaction[], accountCombinedKey: string) =>
    all.filter((transaction) => transaction.accountCombinedKey === accountCombinedKey),
);

export const tarnTransactionSelector = {
  byId: (entities: RootState['entities'], key: string): TarnTransaction | undefined =>
    entities.transactions.byId[key],
  isUpdating: isUpdatingSelector(),
  byAccount: (state: RootState, accountCombinedKey: string) =>
    selectByAccount(state.entities.transactions.all, accountCombinedKey),
};
