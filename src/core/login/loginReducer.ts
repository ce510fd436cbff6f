import type { BiometricAuthenticationSupport } from '~/api/auth/BiometricAuthenticationSupport';
import type { RootState } from '~/app/store/rootReducer';
import { createAction } from '~/base/createAction';
import { AuthSagaActions } from './AuthSagaActions';
import type { LoginStrategyChoice } from './LoginStrategyChoice';

const SET_LOGIN_STRATEGY_CHOICE = 'loginReducer/SET_LOGIN_STRATEGY_CHOICE';
const SET_BIOMETRIC_AUTHENTICATION_SUPPORT = 'loginReducer/SET_BIOMETRIC_AUTHENTICATION_SUPPORT';
const SET_ENROLMENT_ID = 'loginReducer/SET_ENROLMENT_ID';
const SET_USER_LOGGED_IN = 'loginReducer/SET_USER_LOGGED_IN';
const SET_LOGIN_FLOW_COMPLETE = 'loginReducer/SET_LOGIN_FLOW_COMPLETE';

export const LoginReducerActions = {
  SET_LOGIN_FLOW_COMPLETE,
  setLoginStrategyChoice: (choice: LoginStrategyChoice | null | undefined) =>
    createAction(SET_LOGIN_STRATEGY_CHOICE, { choice }),
  setBiometricAuthenticationSupport: (
    biometricAuthenticationSupport: BiometricAuthenticationSupport,
  ) => createAction(SET_BIOMETRIC_AUTHENTICATION_SUPPORT, { biometricAuthenticationSupport }),
  setEnrolmentId: (enrolmentId: string | undefined) =>
    createAction(SET_ENROLMENT_ID, { enrolmentId }),
  setUserLoggedIn: (isUserLoggedIn: boolean) =>
    createAction(SET_USER_LOGGED_IN, { isUserLoggedIn }),
  setLoginFlowComplete: (loginFlowComplete: boolean) =>
    createAction(SET_LOGIN_FLOW_COMPLETE, { loginFlowComplete }),
} as const;

type ActionCreators = Extract<
  (typeof LoginReducerActions)[keyof typeof LoginReducerActions],
  (...args: never[]) => unknown
>;

export type LoginState = {
  /** A login has succeeded and no logout has followed. */
  userLoggedIn: boolean;
  /** The customer has given a proof, and the login that it opens has not succeeded yet. */
  isProofGiven: boolean;
  /** The steps after the login have reached the main area. */
  loginFlowComplete: boolean;
  /** Absent until the customer has answered the offer of a PIN. */
  loginStrategyChoice?: LoginStrategyChoice | null;
  biometricAuthenticationSupport?: BiometricAuthenticationSupport;
  enrolmentId?: string;
};

const initialState: LoginState = {
  userLoggedIn: false,
  isProofGiven: false,
  loginFlowComplete: false,
};

type ProofAction = ReturnType<
  (typeof AuthSagaActions)[
    | 'authCodeReceived'
    | 'validateLoginPinCodeRequest'
    | 'validateBiometricAuthenticationRequest'
    | 'validateLoginPinCodeFailure'
    | 'validateBiometricAuthenticationFailure']
>;

export const loginReducer = (
  state = initialState,
  action: ReturnType<ActionCreators> | ProofAction,
): LoginState => {
  switch (action.type) {
    case SET_LOGIN_STRATEGY_CHOICE:
      return { ...state, loginStrategyChoice: action.choice };
    case SET_BIOMETRIC_AUTHENTICATION_SUPPORT:
      return { ...state, biometricAuthenticationSupport: action.biometricAuthenticationSupport };
    case SET_ENROLMENT_ID:
      return { ...state, enrolmentId: action.enrolmentId };
    case SET_USER_LOGGED_IN:
      return { ...state, userLoggedIn: action.isUserLoggedIn, isProofGiven: false };
    case SET_LOGIN_FLOW_COMPLETE:
      return { ...state, loginFlowComplete: action.loginFlowComplete };
    case AuthSagaActions.AUTH_CODE_RECEIVED:
    case AuthSagaActions.VALIDATE_LOGIN_PIN_CODE_REQUEST:
    case AuthSagaActions.VALIDATE_BIOMETRIC_AUTHENTICATION_REQUEST:
      return { ...state, isProofGiven: true };
    case AuthSagaActions.VALIDATE_LOGIN_PIN_CODE_FAILURE:
    case AuthSagaActions.VALIDATE_BIOMETRIC_AUTHENTICATION_FAILURE:
      return { ...state, isProofGiven: false };
    default:
      return state;
  }
};

const login = (state: RootState) => state.ui.domain.login;

export const loginStateSelector = {
  state: login,
  biometricAuthenticationSupport: (state: RootState) => login(state).biometricAuthenticationSupport,
  loginStrategyChoice: (state: RootState) => login(state).loginStrategyChoice,
  enrolmentId: (state: RootState) => login(state).enrolmentId,
  isUserLoggedIn: (state: RootState) => login(state).userLoggedIn,
  isProofGiven: (state: RootState) => login(state).isProofGiven,
  isLoginFlowComplete: (state: RootState) => login(state).loginFlowComplete,
};
