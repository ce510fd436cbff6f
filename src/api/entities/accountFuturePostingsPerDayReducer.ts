import type { AccountFuturePostingsPerDay } from '~/api/types/accounts';
import { createEntityReducer } from './createEntityReducer';

const collection = createEntityReducer<AccountFuturePostingsPerDay>(
  'account-future-postings',
  'accountCombinedKey',
);

export const accountFuturePostingsPerDayReducer = collection.reducer;
export const accountFuturePostingsPerDayActions = collection.actions;
