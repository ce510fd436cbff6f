import type { AccountFuturePostingsPerDay } from '~/api/types/accounts';
import { createEntityReducer } from './createEntityReducer';

const collection = createEntityReducer<AccountFuturePostingsPerDay>(
  'account-future-postings',
  'accountCombinedKey',
);

export const accountsFuturePostingPerDayReducer = collection.reducer;
export const accountsFuturePostingPerDayActions = collection.actions;
