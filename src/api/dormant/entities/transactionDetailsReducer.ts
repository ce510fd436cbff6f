import type { TransactionDetail } from '~/api/types/transactions';
import type { RootState } from '~/app/store/rootReducer';
import { createAction } from '~/base/createAction';

export const SET = 'transaction-details/SET';
export const PUSH = 'transaction-details/PUSH';

export const TransactionDetailsActions = {
  set: (transactions: readonly TransactionDetail[]) => createAction(SET, { transactions }),
  push: (transaction: TransactionDetail) => createAction(PUSH, { transaction }),
};

export type TransactionDetailsState = {
  all: readonly TransactionDetail[];
  byId: Record<string, TransactionDetail>;
  allIds: readonly string[];
};

const initialState: TransactionDetailsState = { all: [], byId: {}, allIds: [] };

const getKey = ({ commonData }: TransactionDetail) => commonData.transactionCombinedKey;

const collect = (all: readonly TransactionDetail[]): TransactionDetailsState => ({
  all,
  byId: Object.fromEntries(all.map((transaction) => [getKey(transaction), transaction])),
  allIds: all.map(getKey),
});

export const transactionDetailsReducer = (
  state = initialState,
  action: ReturnType<typeof TransactionDetailsActions.set | typeof TransactionDetailsActions.push>,
): TransactionDetailsState => {
  switch (action.type) {
    case SET:
      return collect(action.transactions);
    case PUSH:
      return collect([...state.all, action.transaction]);
    default:
      return state;
  }
};

export const transactionDetailsSelector = {
  byId: (state: RootState, transactionKey: string) =>
    state.entities.transactionDetails.byId[transactionKey],
};
