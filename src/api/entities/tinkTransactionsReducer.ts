import type { TinkTransaction } from '~/api/types/tink';
import type { RootState } from '~/app/store/rootReducer';
import { createEntityReducer } from './createEntityReducer';

const collection = createEntityReducer<TinkTransaction>('tink-transactions', 'id');

export const tinkTransactionsReducer = collection.reducer;
export const tinkTransactionsActions = collection.actions;

export const tinkTransactionSelector = {
  byId: (state: RootState, id: string): TinkTransaction | undefined =>
    state.entities.tinkTransactions.byId[id],
};
