import type { AccountDebitCredit } from '~/api/types/accounts';

export type AccountDebitCreditState = {
  all: readonly AccountDebitCredit[];
  byId: Record<string, AccountDebitCredit>;
  allIds: readonly string[];
};

const initialState: AccountDebitCreditState = { all: [], byId: {}, allIds: [] };

export const accountDebitCreditReducer = (state = initialState): AccountDebitCreditState => state;
