import { createEntityReducer } from './createEntityReducer';

export type TinkTransaction = { id: string };

const collection = createEntityReducer<TinkTransaction>('tink-transactions', 'id');

export const tinkTransactionsReducer = collection.reducer;
export const tinkTransactionsActions = collection.actions;
