import type { Action } from 'redux';

export type LoadingState = Record<string, boolean>;

const ownerAndWord = /^(.*)\/(SET|PUSH|FETCH_FAILURE|FETCH)\b/;

/**
 * Flags of what is being fetched, by the owner of the action. The entities' own loading flags go by
 * another rule on purpose.
 */
export const createLoadingReducer =
  (initialState: LoadingState) =>
  (state = initialState, action: Action): LoadingState => {
    const [, owner, word] = ownerAndWord.exec(action.type) ?? [];
    return owner === undefined ? state : { ...state, [owner]: word === 'FETCH' };
  };

export const uiLoadingReducer = createLoadingReducer({
  account: false,
  transaction: false,
  'transaction-details': false,
});
