import type { Action } from 'redux';
import type { RootState } from '~/app/store/rootReducer';
import { ACCOUNT_DEBIT_CREDIT_ACTION_CATEGORY } from './accountDebitCreditReducer';
import { FUTURE_PAYMENT_ACTION_CATEGORY } from './futurePaymentsReducer';
import { TRANSACTION_ACTION_CATEGORY } from './transactionReducer';

export type EntitiesLoadingState = Record<string, boolean>;

const initialState: EntitiesLoadingState = {
  'vyx-accounts': false,
  [TRANSACTION_ACTION_CATEGORY]: false,
  [ACCOUNT_DEBIT_CREDIT_ACTION_CATEGORY]: false,
  [FUTURE_PAYMENT_ACTION_CATEGORY]: false,
  'tink-accounts': false,
};

const words = ['SET', 'ADD', 'FETCH', 'FETCH_FAILURE', 'SUCCESS'];

/** Goes by the text before the first "/" and the word after the last. */
export const loadingReducer = (state = initialState, action: Action): EntitiesLoadingState => {
  const parts = action.type.split('/');
  const owner = parts[0] ?? '';
  const word = parts.at(-1) ?? '';
  return words.includes(word) ? { ...state, [owner]: word === 'FETCH' } : state;
};

const isLoading = (state: RootState, owner: string) => state.entities.loading[owner] ?? false;

export const loadingSelector = {
  account: (state: RootState) =>
    isLoading(state, 'vyx-accounts') || isLoading(state, 'tink-accounts'),
  tinkAccount: (state: RootState) => isLoading(state, 'tink-accounts'),
  tarnAccount: (state: RootState) => isLoading(state, 'vyx-accounts'),
  transaction: (state: RootState) => isLoading(state, TRANSACTION_ACTION_CATEGORY),
};
