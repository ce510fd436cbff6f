import type { Action } from 'redux';

/** What one login attempt may do; `loginFlowSaga` has the defaults. */
export type LoginOptions = {
  /** Forces the national scheme, whatever the customer has chosen. */
  requireNationalSchemeFlow: boolean;
  autoLaunchBiometricPrompt: boolean;
  /** Biometrics only unlock the stored tokens, without a logon at the access provider. */
  bypassBiometricApiLogon: boolean;
  /** Put when a biometric login fails for any other reason than its tokens. */
  biometricAuthenticationErrorAction?: Action;
  /** Failures go to the caller and not to the error handler. */
  throwError: boolean;
};

/** Also the payload of the PIN login scene. */
export type PinLoginFlowOptions = Pick<
  LoginOptions,
  'autoLaunchBiometricPrompt' | 'bypassBiometricApiLogon' | 'biometricAuthenticationErrorAction'
> & {
  /** Opens the scene on the current stack and not on an Auth area of its own. */
  navigateWithinCurrentArea: boolean;
};
