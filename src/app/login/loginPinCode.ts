import { call, put } from 'typed-redux-saga';
import { deleteAccessTokens } from '~/api/auth/tokenStore';
import { StorageKey } from '~/base/storage/StorageKey';
import { deleteSecurely, getSecurely, storeSecurely } from '~/base/storage/secureDeviceStorage';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { LoginStrategyChoice } from '~/core/login/LoginStrategyChoice';
import { LoginReducerActions } from '~/core/login/loginReducer';
import { MAX_FAILED_PIN_ATTEMPTS, WrongPinError } from '~/core/login/WrongPinError';
import { deleteBiometricEnrolment } from './biometricEnrolment';
import { renewTokens } from './renewTokens';

export function* storeLoginStrategyChoice(choice: LoginStrategyChoice | null) {
  yield* call(storeSecurely, StorageKey.LOGIN_STRATEGY_CHOICE, choice);
  yield* put(LoginReducerActions.setLoginStrategyChoice(choice));
  yield* put(AuthSagaActions.setLoginStrategyChoiceSuccess());
}

export function* setLoginStrategyChoiceRequest({
  choice,
}: ReturnType<typeof AuthSagaActions.setLoginStrategyChoiceRequest>) {
  yield* call(storeLoginStrategyChoice, choice);
}

export function* setLoginPinCodeRequest({
  pinCode,
}: ReturnType<typeof AuthSagaActions.setLoginPinCodeRequest>) {
  yield* call(storeSecurely, StorageKey.LOGIN_PIN_CODE, pinCode);
  yield* call(deleteSecurely, StorageKey.LOGIN_PIN_OWNER);
  yield* call(forgetFailedPinAttempts);
  yield* put(AuthSagaActions.setLoginPinCodeSuccess());
}

/** From the settings: the offer of a PIN comes again. */
export function* activatePinAuthentication() {
  yield* call(deleteSecurely, StorageKey.LOGIN_PIN_CODE);
  yield* call(storeLoginStrategyChoice, null);
  return FlowSagaActions.setupPinLogin();
}

export function* deactivatePinAuthentication() {
  const choice = yield* call(getSecurely<LoginStrategyChoice>, StorageKey.LOGIN_STRATEGY_CHOICE);
  yield* call(deleteSecurely, StorageKey.LOGIN_PIN_CODE);
  if (choice === LoginStrategyChoice.BIOMETRICS) {
    yield* call(deleteBiometricEnrolment);
  }
  yield* call(storeLoginStrategyChoice, LoginStrategyChoice.NATIONAL_SCHEME);
  return choice === LoginStrategyChoice.BIOMETRICS
    ? FlowSagaActions.logoutAndRequireNationalScheme(true)
    : undefined;
}

/** Whoever has proved otherwise who they are may mistype the PIN again. */
export function* forgetFailedPinAttempts() {
  yield* call(deleteSecurely, StorageKey.FAILED_PIN_ATTEMPTS);
}

/** Counts on the device and before it compares: ending the app gives nobody new attempts. */
function* assertPin(pinCode: string) {
  const { FAILED_PIN_ATTEMPTS, LOGIN_PIN_CODE, LOGIN_STRATEGY_CHOICE } = StorageKey;
  const attempts = ((yield* call(getSecurely<number>, FAILED_PIN_ATTEMPTS)) ?? 0) + 1;
  yield* call(storeSecurely, FAILED_PIN_ATTEMPTS, attempts);
  const storedPinCode = yield* call(getSecurely<string>, LOGIN_PIN_CODE);
  if (storedPinCode === pinCode && attempts <= MAX_FAILED_PIN_ATTEMPTS) {
    yield* call(forgetFailedPinAttempts);
    return;
  }
  if (attempts >= MAX_FAILED_PIN_ATTEMPTS) {
    yield* call(deleteSecurely, [LOGIN_PIN_CODE, LOGIN_STRATEGY_CHOICE]);
    yield* call(deleteAccessTokens);
  }
  throw new WrongPinError(attempts);
}

/** The PIN never leaves the device: it only opens the way to a new access token. */
export function* validateLoginPinCodeRequest({
  pinCode,
}: ReturnType<typeof AuthSagaActions.validateLoginPinCodeRequest>) {
  try {
    yield* call(assertPin, pinCode);
    yield* call(renewTokens);
    yield* put(AuthSagaActions.validateLoginPinCodeSuccess(pinCode));
  } catch (error) {
    yield* put(AuthSagaActions.validateLoginPinCodeFailure(pinCode));
    if (!(error instanceof WrongPinError)) {
      yield* put(ErrorHandlerActions.throwError(error));
    }
    throw error;
  }
}
