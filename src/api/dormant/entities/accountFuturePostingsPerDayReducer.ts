import { createEntityReducer } from '~/api/entities/createEntityReducer';
import type { AccountFuturePostingsPerDay } from '~/api/types/accounts';

const collection = createEntityReducer<AccountFuturePostingsPerDay>(
  'account-future-postings',
  'accountCombinedKey',
);

export const accountFuturePostingsPerDayReducer = collection.reducer;
export const accountFuturePostingsPerDayActions = collection.actions;
