import type { AccountDebitCredit } from '~/api/types/accounts';

export type AccountDebitCreditState = {
  all: AccountDebitCredit[];
  byId: Record<string, AccountDebitCredit>;
  allIds: string[];
};

const initialState: AccountDebitCreditState = { all: [], byId: {}, allIds: [] };

export const accountDebitCreditReducer = (state = initialState): AccountDebitCreditState => state;
