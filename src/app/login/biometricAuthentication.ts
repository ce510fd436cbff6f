import { call, put, select } from 'typed-redux-saga';
import { type AuthApi, DEFAULT_LOGIN_REDIRECT_URL, DEFAULT_TARN_SCOPE } from '~/api/auth/AuthApi';
import { InvalidatedBiometricsError } from '~/api/auth/InvalidatedBiometricsError';
import { TokenError } from '~/api/auth/TokenError';
import { assertExists } from '~/base/assertExists';
import { createLogger } from '~/base/createLogger';
import { StorageKey } from '~/base/storage/StorageKey';
import { getSecurely, storeSecurely } from '~/base/storage/secureDeviceStorage';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { TrackingActions, TrackingLogLevel } from '~/content/tracking/TrackingActions';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { LoginStrategyChoice } from '~/core/login/LoginStrategyChoice';
import { ScreenBlockerSagaActions } from '~/core/screenBlocker/screenBlockerSaga';
import { apiEnvironmentSelector } from '~/dev/environments/apiEnvironmentReducer';
import { createPkceBundle } from '~/platform/crypto/createPkceBundle';
import { deleteBiometricEnrolment, getBiometricManager } from './biometricEnrolment';
import { onAuthCodeReceived } from './exchangeAuthCode';
import { forgetFailedPinAttempts, storeLoginStrategyChoice } from './loginPinCode';
import { renewTokens } from './renewTokens';

const logger = createLogger('authSaga');

/** The privacy cover would hide the system's prompt. */
function* withoutScreenBlocker(routine: () => Generator) {
  yield* put(ScreenBlockerSagaActions.setActive(false));
  try {
    yield* call(routine);
  } finally {
    yield* put(ScreenBlockerSagaActions.setActive(true));
  }
}

function* renewAfterPrompt() {
  yield* call(getBiometricManager().simplePrompt);
  yield* call(renewTokens);
}

/** A login at the access provider with the enrolled key pair, in place of the national scheme. */
function* logOnWithBiometrics(authApi: AuthApi, enrolmentId: string) {
  const { clientId } = yield* select(apiEnvironmentSelector.sitecoreInstance);
  const country = yield* select(dataContextSelector.country);
  const pkceBundle = yield* call(createPkceBundle);
  const code = yield* call(getBiometricManager().logon, {
    challenge: pkceBundle.codeChallenge,
    clientId,
    country,
    enrolmentId,
    method: pkceBundle.codeChallengeMethod,
    redirectUrl: DEFAULT_LOGIN_REDIRECT_URL,
    scope: DEFAULT_TARN_SCOPE,
  });
  yield* put(
    TrackingActions.log({
      category: 'authSaga',
      logLevel: TrackingLogLevel.LOG,
      message: 'Successfully logged in using biometric logon',
    }),
  );
  const authCode = AuthSagaActions.authCodeReceived(code, pkceBundle, DEFAULT_LOGIN_REDIRECT_URL);
  yield* call(onAuthCodeReceived, authApi, authCode);
  yield* put(AuthSagaActions.validateBiometricAuthenticationSuccess());
}

function* validateBiometrics(authApi: AuthApi, bypassApiLogon: boolean) {
  try {
    const enrolmentId = assertExists(
      yield* call(getSecurely<string>, StorageKey.SIGNING_ENROLMENT_ID),
      'Expected enrolment id to be defined',
    );
    const refreshToken = yield* call(getSecurely<string>, StorageKey.REFRESH_TOKEN);
    yield* call(withoutScreenBlocker, () =>
      bypassApiLogon && refreshToken
        ? renewAfterPrompt()
        : logOnWithBiometrics(authApi, enrolmentId),
    );
    yield* call(forgetFailedPinAttempts);
  } catch (error) {
    logger.warn('Unable to validate biometrics', String(error));
    yield* put(AuthSagaActions.validateBiometricAuthenticationFailure());
    if (error instanceof InvalidatedBiometricsError) {
      yield* put(ErrorHandlerActions.throwError(error));
    }
    throw error;
  }
}

export function* validateBiometricAuthenticationRequest(
  authApi: AuthApi,
  { options }: ReturnType<typeof AuthSagaActions.validateBiometricAuthenticationRequest>,
) {
  yield* call(validateBiometrics, authApi, Boolean(options.bypassApiLogon));
}

function* enrol(authApi: AuthApi) {
  const manager = getBiometricManager();
  yield* call(manager.deleteEnrolment);
  const enrolmentId = yield* call(manager.enrol);
  yield* call(storeSecurely, StorageKey.SIGNING_ENROLMENT_ID, enrolmentId);
  // Proves the new enrolment.
  yield* call(validateBiometrics, authApi, false);
  yield* call(storeLoginStrategyChoice, LoginStrategyChoice.BIOMETRICS);
}

export function* activateBiometricAuthentication(authApi: AuthApi) {
  try {
    yield* call(withoutScreenBlocker, () => enrol(authApi));
  } catch (error) {
    logger.warn('Unable to activate biometrics', String(error));
    yield* call(deleteBiometricEnrolment);
    if (error instanceof TokenError) {
      yield* put(ErrorHandlerActions.throwError(error));
    }
    throw error;
  }
}

export function* deactivateBiometricAuthentication() {
  yield* call(deleteBiometricEnrolment);
  yield* call(storeLoginStrategyChoice, LoginStrategyChoice.PIN);
  return FlowSagaActions.logoutAndRequireNationalScheme(true);
}
