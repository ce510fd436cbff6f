import { call, put } from 'typed-redux-saga';
import type { LoginStrategyChoice } from '~/app/login/LoginStrategyChoice';
import { LoginReducerActions } from '~/app/login/loginReducer';
import { StorageKey } from '~/app/storage/StorageKey';
import { getSecurely } from '~/app/storage/secureDeviceStorage';
import { BiometricAuthenticationSupport } from './BiometricAuthenticationSupport';

/** Loads how the customer wants to log in, and what the device offers, into the store. */
export function* loginStateRequest() {
  const choice = yield* call(getSecurely<LoginStrategyChoice>, StorageKey.LOGIN_STRATEGY_CHOICE);
  yield* put(LoginReducerActions.setLoginStrategyChoice(choice));
  yield* put(
    LoginReducerActions.setBiometricAuthenticationSupport(BiometricAuthenticationSupport.NONE),
  );
}
