import { createEntityReducer } from './createEntityReducer';

export type TinkAccount = { id: string };

const collection = createEntityReducer<TinkAccount>('tink-accounts', 'id');

export const tinkAccountsReducer = collection.reducer;
export const tinkAccountsActions = collection.actions;
