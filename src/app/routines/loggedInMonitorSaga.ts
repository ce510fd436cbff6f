import { put, takeEvery } from 'typed-redux-saga';
import { createLogger } from '~/base/createLogger';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { LoginReducerActions } from '~/core/login/loginReducer';

const logger = createLogger('loggedInMonitorSaga');

const logins = [
  AuthSagaActions.LOGIN_SUCCESS,
  AuthSagaActions.VALIDATE_BIOMETRIC_AUTHENTICATION_VIEW_COMPLETE,
  AuthSagaActions.VALIDATE_LOGIN_PIN_VIEW_COMPLETE,
];

function* setLoggedIn(isLoggedIn: boolean) {
  if (isLoggedIn) {
    logger.log('Start monitoring...');
  }
  yield* put(LoginReducerActions.setUserLoggedIn(isLoggedIn));
}

/**
 * Keeps the flag by which the app logs out a customer who has been away too long. A login need not
 * follow a logout: expired tokens lead to one, too.
 */
export default function* loggedInMonitorSaga() {
  yield* takeEvery(logins, setLoggedIn, true);
  yield* takeEvery(FlowSagaActions.LOGOUT, setLoggedIn, false);
}
