import {
  type AccountSagaActions,
  UPDATE_ACCOUNT_REQUEST,
  UPDATE_ACCOUNT_REQUEST_FAILURE,
} from '~/api/requests/accounts/AccountSagaActions';
import type { TarnAccount, UpdateAccountPayload } from '~/api/types/accounts';
import { createAction } from '~/base/createAction';
import { type UpdatingEntity, updateCollection, withRecords } from './collections';

export const VYX_ACCOUNT_ACTION_CATEGORY = 'vyx-accounts';
export const FETCH_VYX_ACCOUNTS_REQUEST = 'vyx-accounts/FETCH';
export const FETCH_VYX_ACCOUNTS_FAILURE = 'vyx-accounts/FETCH_FAILURE';
export const FETCH_TINK_ACCOUNTS_REQUEST = 'tink-accounts/FETCH';
export const FETCH_TINK_ACCOUNTS_FAILURE = 'tink-accounts/FETCH_FAILURE';
export const SET_ACCOUNTS = 'vyx-accounts/SET';
export const ADD_ACCOUNTS = 'vyx-accounts/ADD';
export const UPDATE_ACCOUNT = 'vyx-accounts/UPDATE';

export const AccountActions = {
  fetchVyxAccounts: () => createAction(FETCH_VYX_ACCOUNTS_REQUEST),
  fetchVyxAccountsFailed: () => createAction(FETCH_VYX_ACCOUNTS_FAILURE),
  fetchTinkAccounts: () => createAction(FETCH_TINK_ACCOUNTS_REQUEST),
  fetchTinkAccountsFailed: () => createAction(FETCH_TINK_ACCOUNTS_FAILURE),
  set: (accounts: readonly TarnAccount[]) => createAction(SET_ACCOUNTS, { accounts }),
  add: (accounts: readonly TarnAccount[]) => createAction(ADD_ACCOUNTS, { accounts }),
  update: (account: TarnAccount) => createAction(UPDATE_ACCOUNT, { account }),
} as const;

export type AccountsState = {
  all: readonly TarnAccount[];
  byId: Record<string, TarnAccount>;
  allIds: readonly string[];
  updating: readonly UpdatingEntity[];
};

const initialState: AccountsState = { all: [], byId: {}, allIds: [], updating: [] };

const keyField = 'accountCombinedKey';

const withoutMarks = (state: AccountsState, key: string): AccountsState => ({
  ...state,
  updating: state.updating.filter(({ id }) => id !== key),
});

const add = (state: AccountsState, accounts: readonly TarnAccount[]) => {
  const incoming = new Set(accounts.map(({ accountCombinedKey }) => accountCombinedKey));
  const kept = state.all.filter(({ accountCombinedKey }) => !incoming.has(accountCombinedKey));
  return withRecords(state, [...kept, ...accounts], keyField);
};

const getUpdatedProperties = (payload: UpdateAccountPayload) => [
  ...(payload.newAccountName === undefined ? [] : ['accountName']),
  ...(payload.newSortingKey === undefined ? [] : ['sortingKey']),
  ...(payload.newFavoriteMark === undefined ? [] : ['favoriteMark']),
];

/** The bank's own accounts, as request routines need them. Screens read them from the query cache. */
export const accountsReducer = (
  state = initialState,
  action: ReturnType<
    | typeof AccountActions.set
    | typeof AccountActions.add
    | typeof AccountActions.update
    | typeof AccountSagaActions.updateAccountRequest
    | typeof AccountSagaActions.updateAccountRequestFailed
  >,
): AccountsState => {
  switch (action.type) {
    case SET_ACCOUNTS:
      return withRecords(state, action.accounts, keyField);
    case ADD_ACCOUNTS:
      return add(state, action.accounts);
    case UPDATE_ACCOUNT_REQUEST: {
      const { payload } = action.request;
      const mark = {
        id: payload.accountCombinedKey,
        updatedProperties: getUpdatedProperties(payload),
      };
      return { ...state, updating: [...state.updating, mark] };
    }
    case UPDATE_ACCOUNT:
      return withoutMarks(
        withRecords(state, updateCollection(state.all, action.account, keyField), keyField),
        action.account.accountCombinedKey,
      );
    case UPDATE_ACCOUNT_REQUEST_FAILURE:
      return withoutMarks(state, action.accountCombinedKey);
    default:
      return state;
  }
};
