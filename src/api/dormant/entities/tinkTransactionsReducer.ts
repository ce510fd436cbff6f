import { createEntityReducer } from '~/api/entities/createEntityReducer';
import type { TinkTransaction } from '~/api/types/tink';
import type { RootState } from '~/app/store/rootReducer';

const collection = createEntityReducer<TinkTransaction>('tink-transactions', 'id');

export const tinkTransactionsReducer = collection.reducer;
export const tinkTransactionsActions = collection.actions;

export const tinkTransactionSelector = {
  byId: (state: RootState, id: string): TinkTransaction | undefined =>
    state.entities.tinkTransactions.byId[id],
};
