import { call, race, take } from 'typed-redux-saga';
import { FlowSagaActions } from './FlowSagaActions';

const endings = [
  FlowSagaActions.LOGOUT,
  FlowSagaActions.LOGOUT_AND_REQUIRE_NATIONAL_SCHEME,
  FlowSagaActions.REDIRECT_TO_BIOMETRIC_LOGON,
  FlowSagaActions.SETUP_PIN_LOGIN,
  FlowSagaActions.POST_COMPANY_SELECTOR,
];

/**
 * Runs a login up to the main area. It ends with any logout and with the next login: an older one
 * that still waited for a screen, the storage or the bank would otherwise go on beneath the new
 * login scene and open the main area without a PIN.
 */
export function* runLoginRoad<Args extends unknown[]>(
  road: (...args: Args) => Generator,
  ...args: Args
) {
  yield* race({ road: call(road, ...args), end: take(endings) });
}
