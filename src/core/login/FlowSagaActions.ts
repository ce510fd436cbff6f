import { createAction } from '~/base/createAction';
import type { LoginOptions } from './LoginOptions';
import type { LogoutCause } from './LogoutCause';

const LOGOUT = 'flowSaga/LOGOUT';
const LOGOUT_AND_REQUIRE_NATIONAL_SCHEME = 'flowSaga/LOGOUT_AND_REQUIRE_NATIONAL_SCHEME';
const SETUP_PIN_LOGIN = 'flowSaga/SETUP_PIN_LOGIN';
const LOGIN_FLOW_COMPLETE = 'flowSaga/LOGIN_FLOW_COMPLETE';
const POST_COMPANY_SELECTOR = 'flowSaga/POST_COMPANY_SELECTOR';
const REDIRECT_TO_BIOMETRIC_LOGON = 'flowSaga/REDIRECT_TO_BIOMETRIC_LOGON';

export const FlowSagaActions = {
  LOGOUT,
  LOGOUT_AND_REQUIRE_NATIONAL_SCHEME,
  SETUP_PIN_LOGIN,
  LOGIN_FLOW_COMPLETE,
  POST_COMPANY_SELECTOR,
  REDIRECT_TO_BIOMETRIC_LOGON,
  /** Back to the login that the customer has chosen; everything stored stays. */
  logout: (cause: LogoutCause, loginOptions?: Partial<LoginOptions>) =>
    createAction(LOGOUT, { cause, loginOptions }),
  /**
   * Deletes what is stored and starts the app anew. Unless `preserveBasics` is false, the PIN and
   * what the customer has already seen and accepted stay.
   */
  logoutAndRequireNationalScheme: (preserveBasics?: boolean) =>
    createAction(LOGOUT_AND_REQUIRE_NATIONAL_SCHEME, { preserveBasics }),
  setupPinLogin: () => createAction(SETUP_PIN_LOGIN),
  loginFlowComplete: () => createAction(LOGIN_FLOW_COMPLETE),
  /** Runs the last steps of the login again, from the one after the choice of a company. */
  postCompanySelector: () => createAction(POST_COMPANY_SELECTOR),
  redirectToBiometricLogon: () => createAction(REDIRECT_TO_BIOMETRIC_LOGON),
} as const;
