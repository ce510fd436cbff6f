import type { TinkAccount } from '~/api/types/tink';
import { createEntityReducer } from './createEntityReducer';

const collection = createEntityReducer<TinkAccount>('tink-accounts', 'id');

export const tinkAccountsReducer = collection.reducer;
export const tinkAccountsActions = collection.actions;
