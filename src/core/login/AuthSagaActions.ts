import { createAction } from '~/base/createAction';
import type { PkceBundle } from '~/platform/crypto/createPkceBundle';
import type { LoginStrategyChoice } from './LoginStrategyChoice';

/** Settles the caller's promise; either side may be absent. */
export type Answer = {
  resolve?: () => void;
  reject?: (error: unknown) => void;
};

export type ValidateBiometricAuthenticationOptions = {
  /** Asks only the device, and renews the access token in place of a logon at the provider. */
  bypassApiLogon?: boolean;
};

const AUTH_CODE_RECEIVED = 'authSaga/AUTH_CODE_RECEIVED';
const FAKE_LOGIN_REQUEST = 'authSaga/FAKE_LOGIN_REQUEST';
const LOGIN_SUCCESS_REQUEST = 'authSaga/LOGIN_SUCCESS_REQUEST';
const LOGIN_SUCCESS = 'authSaga/LOGIN_SUCCESS';
const SET_LOGIN_STRATEGY_CHOICE_REQUEST = 'authSaga/SET_LOGIN_STRATEGY_CHOICE_REQUEST';
const SET_LOGIN_STRATEGY_CHOICE_SUCCESS = 'authSaga/SET_LOGIN_STRATEGY_CHOICE_SUCCESS';
const SET_LOGIN_PIN_CODE_REQUEST = 'authSaga/SET_LOGIN_PIN_CODE_REQUEST';
const SET_LOGIN_PIN_CODE_SUCCESS = 'authSaga/SET_LOGIN_PIN_CODE_SUCCESS';
const SET_LOGIN_PIN_CODE_VIEW_COMPLETE = 'authSaga/SET_LOGIN_PIN_CODE_VIEW_COMPLETE';
const ACTIVATE_PIN_AUTHENTICATION = 'authSaga/ACTIVATE_PIN_AUTHENTICATION';
const DEACTIVATE_PIN_AUTHENTICATION = 'authSaga/DEACTIVATE_PIN_AUTHENTICATION';
const ACTIVATE_BIOMETRIC_AUTHENTICATION = 'authSaga/ACTIVATE_BIOMETRIC_AUTHENTICATION';
const DEACTIVATE_BIOMETRIC_AUTHENTICATION = 'authSaga/DEACTIVATE_BIOMETRIC_AUTHENTICATION';
const VALIDATE_LOGIN_PIN_CODE_REQUEST = 'authSaga/VALIDATE_LOGIN_PIN_CODE_REQUEST';
const VALIDATE_LOGIN_PIN_CODE_SUCCESS = 'authSaga/VALIDATE_LOGIN_PIN_CODE_SUCCESS';
const VALIDATE_LOGIN_PIN_CODE_FAILURE = 'authSaga/VALIDATE_LOGIN_PIN_CODE_FAILURE';
const VALIDATE_LOGIN_PIN_VIEW_COMPLETE = 'authSaga/VALIDATE_LOGIN_PIN_VIEW_COMPLETE';
const VALIDATE_BIOMETRIC_AUTHENTICATION_REQUEST =
  'authSaga/VALIDATE_BIOMETRIC_AUTHENTICATION_REQUEST';
const VALIDATE_BIOMETRIC_AUTHENTICATION_SUCCESS =
  'authSaga/VALIDATE_BIOMETRIC_AUTHENTICATION_SUCCESS';
const VALIDATE_BIOMETRIC_AUTHENTICATION_FAILURE =
  'authSaga/VALIDATE_BIOMETRIC_AUTHENTICATION_FAILURE';
const VALIDATE_BIOMETRIC_AUTHENTICATION_VIEW_COMPLETE =
  'authSaga/VALIDATE_BIOMETRIC_AUTHENTICATION_VIEW_COMPLETE';
const AUTHENTICATION_SUCCESS_PRE_ANIMATION_VIEW_COMPLETE =
  'authSaga/AUTHENTICATION_SUCCESS_PRE_ANIMATION_VIEW_COMPLETE';
const BIOMETRIC_MIGRATION_DISCLAIMER_ACCEPT = 'authSaga/BIOMETRIC_MIGRATION_DISCLAIMER_ACCEPT';

/**
 * Some of these carry a PIN, a verifier or tokens through the store: nothing may log actions or add
 * them to a crash report.
 */
export const AuthSagaActions = {
  AUTH_CODE_RECEIVED,
  FAKE_LOGIN_REQUEST,
  LOGIN_SUCCESS_REQUEST,
  LOGIN_SUCCESS,
  SET_LOGIN_STRATEGY_CHOICE_REQUEST,
  SET_LOGIN_STRATEGY_CHOICE_SUCCESS,
  SET_LOGIN_PIN_CODE_REQUEST,
  SET_LOGIN_PIN_CODE_SUCCESS,
  SET_LOGIN_PIN_CODE_VIEW_COMPLETE,
  ACTIVATE_PIN_AUTHENTICATION,
  DEACTIVATE_PIN_AUTHENTICATION,
  ACTIVATE_BIOMETRIC_AUTHENTICATION,
  DEACTIVATE_BIOMETRIC_AUTHENTICATION,
  VALIDATE_LOGIN_PIN_CODE_REQUEST,
  VALIDATE_LOGIN_PIN_CODE_FAILURE,
  VALIDATE_LOGIN_PIN_VIEW_COMPLETE,
  VALIDATE_BIOMETRIC_AUTHENTICATION_REQUEST,
  VALIDATE_BIOMETRIC_AUTHENTICATION_FAILURE,
  VALIDATE_BIOMETRIC_AUTHENTICATION_VIEW_COMPLETE,
  AUTHENTICATION_SUCCESS_PRE_ANIMATION_VIEW_COMPLETE,
  BIOMETRIC_MIGRATION_DISCLAIMER_ACCEPT,
  authCodeReceived: (code: string, pkceBundle: PkceBundle, redirectUri: string) =>
    createAction(AUTH_CODE_RECEIVED, { code, pkceBundle, redirectUri }),
  fakeLoginRequest: () => createAction(FAKE_LOGIN_REQUEST),
  loginSuccessRequest: (accessToken: string, refreshToken?: string) =>
    createAction(LOGIN_SUCCESS_REQUEST, { accessToken, refreshToken }),
  loginSuccess: () => createAction(LOGIN_SUCCESS),
  setLoginStrategyChoiceRequest: (choice: LoginStrategyChoice) =>
    createAction(SET_LOGIN_STRATEGY_CHOICE_REQUEST, { choice }),
  setLoginStrategyChoiceSuccess: () => createAction(SET_LOGIN_STRATEGY_CHOICE_SUCCESS),
  setLoginPinCodeRequest: (
    pinCode: string,
    resolve?: Answer['resolve'],
    reject?: Answer['reject'],
  ) => createAction(SET_LOGIN_PIN_CODE_REQUEST, { pinCode, resolve, reject }),
  setLoginPinCodeSuccess: () => createAction(SET_LOGIN_PIN_CODE_SUCCESS),
  /** The customer has repeated the new PIN and seen that it is accepted. */
  setLoginPinCodeViewComplete: () => createAction(SET_LOGIN_PIN_CODE_VIEW_COMPLETE),
  activatePinAuthentication: () => createAction(ACTIVATE_PIN_AUTHENTICATION),
  deactivatePinAuthentication: (resolve?: Answer['resolve'], reject?: Answer['reject']) =>
    createAction(DEACTIVATE_PIN_AUTHENTICATION, { resolve, reject }),
  activateBiometricAuthentication: (resolve?: Answer['resolve'], reject?: Answer['reject']) =>
    createAction(ACTIVATE_BIOMETRIC_AUTHENTICATION, { resolve, reject }),
  deactivateBiometricAuthentication: (resolve?: Answer['resolve'], reject?: Answer['reject']) =>
    createAction(DEACTIVATE_BIOMETRIC_AUTHENTICATION, { resolve, reject }),
  validateLoginPinCodeRequest: (
    pinCode: string,
    resolve?: Answer['resolve'],
    reject?: Answer['reject'],
  ) => createAction(VALIDATE_LOGIN_PIN_CODE_REQUEST, { pinCode, resolve, reject }),
  validateLoginPinCodeSuccess: (pinCode: string) =>
    createAction(VALIDATE_LOGIN_PIN_CODE_SUCCESS, { pinCode }),
  validateLoginPinCodeFailure: (pinCode: string) =>
    createAction(VALIDATE_LOGIN_PIN_CODE_FAILURE, { pinCode }),
  /** The PIN was right, and the login screen has finished its animation. */
  validateLoginPinCodeViewComplete: () => createAction(VALIDATE_LOGIN_PIN_VIEW_COMPLETE),
  validateBiometricAuthenticationRequest: (
    options: ValidateBiometricAuthenticationOptions,
    resolve?: Answer['resolve'],
    reject?: Answer['reject'],
  ) => createAction(VALIDATE_BIOMETRIC_AUTHENTICATION_REQUEST, { options, resolve, reject }),
  validateBiometricAuthenticationSuccess: () =>
    createAction(VALIDATE_BIOMETRIC_AUTHENTICATION_SUCCESS),
  validateBiometricAuthenticationFailure: () =>
    createAction(VALIDATE_BIOMETRIC_AUTHENTICATION_FAILURE),
  validateBiometricAuthenticationViewComplete: () =>
    createAction(VALIDATE_BIOMETRIC_AUTHENTICATION_VIEW_COMPLETE),
  /** PIN or biometrics are accepted, and the login screen is about to show it. */
  authenticationSuccessPreAnimationViewComplete: () =>
    createAction(AUTHENTICATION_SUCCESS_PRE_ANIMATION_VIEW_COMPLETE),
  acceptBiometricMigration: () => createAction(BIOMETRIC_MIGRATION_DISCLAIMER_ACCEPT),
} as const;
