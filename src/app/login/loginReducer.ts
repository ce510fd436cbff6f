import { createAction } from '~/app/store/createAction';
import type { RootState } from '~/app/store/rootReducer';

const SET_USER_LOGGED_IN = 'loginReducer/SET_USER_LOGGED_IN';

export const LoginReducerActions = {
  setUserLoggedIn: (isUserLoggedIn: boolean) =>
    createAction(SET_USER_LOGGED_IN, { isUserLoggedIn }),
};

export type LoginState = {
  userLoggedIn: boolean;
  loginFlowComplete: boolean;
  loginStrategyChoice?: string;
  biometricAuthenticationSupport?: string;
  enrolmentId?: string;
};

const initialState: LoginState = { userLoggedIn: false, loginFlowComplete: false };

export const loginReducer = (
  state = initialState,
  action: ReturnType<typeof LoginReducerActions.setUserLoggedIn>,
): LoginState =>
  action.type === SET_USER_LOGGED_IN ? { ...state, userLoggedIn: action.isUserLoggedIn } : state;

export const loginStateSelector = {
  isUserLoggedIn: (state: RootState) => state.ui.domain.login.userLoggedIn,
};
