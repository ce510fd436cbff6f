import type { RootState } from '~/app/store/rootReducer';
import { createAction } from '~/base/createAction';

const SET_FOCUS_ACCOUNT = 'transactionDescriptorReducer/SET_FOCUS_ACCOUNT';
const CLEAR_FOCUS_ACCOUNT = 'transactionDescriptorReducer/CLEAR_FOCUS_ACCOUNT';

export const TransactionDescriptorActions = {
  setFocusAccount: (focusAccount: string) => createAction(SET_FOCUS_ACCOUNT, { focusAccount }),
  clearFocusAccount: () => createAction(CLEAR_FOCUS_ACCOUNT),
};

/** Key of the account whose screen has the focus. */
export type TransactionDescriptorState = { focusAccount?: string };

const initialState: TransactionDescriptorState = {};

export const transactionDescriptorReducer = (
  state = initialState,
  action: ReturnType<
    | typeof TransactionDescriptorActions.setFocusAccount
    | typeof TransactionDescriptorActions.clearFocusAccount
  >,
): TransactionDescriptorState => {
  switch (action.type) {
    case SET_FOCUS_ACCOUNT:
      return { focusAccount: action.focusAccount };
    case CLEAR_FOCUS_ACCOUNT:
      return initialState;
    default:
      return state;
  }
};

export const transactionDescriptorSelector = {
  focusAccount: (state: RootState) => state.ui.domain.transactions.focusAccount,
};
