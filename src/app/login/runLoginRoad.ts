import type { Action } from 'redux';
import { call, race, select, take } from 'typed-redux-saga';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { loginStateSelector } from '~/core/login/loginReducer';

/** Requests for roads that ask for no proof. */
const continuations = [FlowSagaActions.SETUP_PIN_LOGIN, FlowSagaActions.POST_COMPANY_SELECTOR];

const endings = [
  FlowSagaActions.LOGOUT,
  FlowSagaActions.LOGOUT_AND_REQUIRE_NATIONAL_SCHEME,
  FlowSagaActions.REDIRECT_TO_BIOMETRIC_LOGON,
  ...continuations,
];

/**
 * A continuation can come late, from a dialog or a switch that the logout has overtaken. Nothing
 * follows it then, so the login that has begun must go on.
 */
export function* isServed({ type }: Action) {
  const isLoggedIn = yield* select(loginStateSelector.isUserLoggedIn);
  return isLoggedIn || !continuations.some((continuation) => continuation === type);
}

function* waitForEnd() {
  while (!(yield* call(isServed, yield* take(endings)))) {}
}

/**
 * Runs a login up to the main area. It ends with any logout and with the next login: an older one
 * that still waited for a screen, the storage or the bank would otherwise go on beneath the new
 * login scene and open the main area without a PIN.
 */
export function* runLoginRoad<Args extends unknown[]>(
  road: (...args: Args) => Generator,
  ...args: Args
) {
  yield* race({ road: call(road, ...args), end: call(waitForEnd) });
}
