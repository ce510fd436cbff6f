import type { TarnTransaction } from '~/api/types/transactions';
import type { UpdatingEntity } from './collections';

export type TransactionsState = {
  all: TarnTransaction[];
  byId: Record<string, TarnTransaction>;
  allIds: string[];
  updating: UpdatingEntity[];
};

const initialState: TransactionsState = { all: [], byId: {}, allIds: [], updating: [] };

export const transactionsReducer = (state = initialState): TransactionsState => state;
