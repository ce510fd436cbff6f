import { put, take } from 'typed-redux-saga';
import { AuthSagaActions } from '~/api/auth/AuthSagaActions';
import { createLogger } from '~/app/createLogger';
import { FlowSagaActions } from '~/app/login/FlowSagaActions';
import { LoginReducerActions } from '~/app/login/loginReducer';

const logger = createLogger('loggedInMonitorSaga');

/** Keeps the flag by which the app logs out a customer who has been away too long. */
export default function* loggedInMonitorSaga() {
  while (true) {
    yield* take([
      AuthSagaActions.LOGIN_SUCCESS,
      AuthSagaActions.VALIDATE_BIOMETRIC_AUTHENTICATION_VIEW_COMPLETE,
      AuthSagaActions.VALIDATE_LOGIN_PIN_VIEW_COMPLETE,
    ]);
    yield* put(LoginReducerActions.setUserLoggedIn(true));
    logger.log('Start monitoring...');
    yield* take(FlowSagaActions.LOGOUT);
    yield* put(LoginReducerActions.setUserLoggedIn(false));
  }
}
