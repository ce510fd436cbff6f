import type { TinkTransaction } from '~/api/types/tink';
import { createEntityReducer } from './createEntityReducer';

const collection = createEntityReducer<TinkTransaction>('tink-transactions', 'id');

export const tinkTransactionsReducer = collection.reducer;
export const tinkTransactionsActions = collection.actions;
