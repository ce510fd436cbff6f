import { allIds, byId } from '~/api/entities/collections';
import type { AccountDebitCredit } from '~/api/types/accounts';
import { createAction } from '~/base/createAction';

export const ACCOUNT_DEBIT_CREDIT_ACTION_CATEGORY = 'account-debit-credit';
export const CONCAT_ACCOUNT_DEBIT_CREDIT = 'account-debit-credit/CONCAT';
export const FETCH_ACCOUNT_DEBIT_CREDIT = 'account-debit-credit/FETCH';

export const AccountDebitCreditActions = {
  concat: (accountDebitCreditList: readonly AccountDebitCredit[]) =>
    createAction(CONCAT_ACCOUNT_DEBIT_CREDIT, { accountDebitCreditList }),
};

export type AccountDebitCreditState = {
  all: readonly AccountDebitCredit[];
  byId: Record<string, AccountDebitCredit>;
  allIds: readonly string[];
};

const initialState: AccountDebitCreditState = { all: [], byId: {}, allIds: [] };

/** An account's amounts stay as first fetched. */
export const accountDebitCreditReducer = (
  state = initialState,
  action: ReturnType<typeof AccountDebitCreditActions.concat>,
): AccountDebitCreditState => {
  if (action.type !== CONCAT_ACCOUNT_DEBIT_CREDIT) {
    return state;
  }
  const added = action.accountDebitCreditList.filter(
    ({ accountCombinedKey }) => !state.allIds.includes(accountCombinedKey),
  );
  const all = [...state.all, ...added];
  return {
    all,
    byId: byId(all, 'accountCombinedKey'),
    allIds: allIds(all, 'accountCombinedKey'),
  };
};
