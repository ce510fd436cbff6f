import type { TarnTransaction } from '~/api/types/transactions';
import type { UpdatingEntity } from './collections';

export type TransactionsState = {
  all: readonly TarnTransaction[];
  byId: Record<string, TarnTransaction>;
  allIds: readonly string[];
  updating: readonly UpdatingEntity[];
};

const initialState: TransactionsState = { all: [], byId: {}, allIds: [], updating: [] };

export const transactionsReducer = (state = initialState): TransactionsState => state;
