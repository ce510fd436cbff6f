import { call, put } from 'typed-redux-saga';
import type { AuthApi } from '~/api/auth/AuthApi';
import { renewAccessToken } from '~/api/auth/tokenStore';
import { StorageKey } from '~/base/storage/StorageKey';
import { deleteSecurely, getSecurely, storeSecurely } from '~/base/storage/secureDeviceStorage';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { LoginStrategyChoice } from '~/core/login/LoginStrategyChoice';
import { LoginReducerActions } from '~/core/login/loginReducer';
import { deleteBiometricEnrolment } from './biometricEnrolment';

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

/** The PIN never leaves the device: it only opens the way to a new access token. */
export function* validateLoginPinCodeRequest(
  authApi: AuthApi,
  { pinCode }: ReturnType<typeof AuthSagaActions.validateLoginPinCodeRequest>,
) {
  try {
    const storedPinCode = yield* call(getSecurely<string>, StorageKey.LOGIN_PIN_CODE);
    if (storedPinCode === pinCode) {
      yield* call(renewAccessToken, authApi);
      yield* put(AuthSagaActions.validateLoginPinCodeSuccess(pinCode));
      return;
    }
  } catch (error) {
    yield* put(ErrorHandlerActions.throwError(error));
    throw error;
  }
  yield* put(AuthSagaActions.validateLoginPinCodeFailure(pinCode));
  throw new Error('Invalid pin code');
}
