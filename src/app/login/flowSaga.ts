import type { Action } from 'redux';
import { call, put, takeLatest } from 'typed-redux-saga';
import { AppArea } from '~/core/appStatus/AppArea';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { LOGIN_MAIN_ACTIVITY_ID } from '~/core/globalActivity/activityIds';
import { startGlobalActivity } from '~/core/globalActivity/globalActivitySaga';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { BackgroundFetchingSagaActions } from '~/core/requests/BackgroundFetchingSagaActions';
import { logoutAndNavigateToLogin, logoutAndRequireNationalScheme } from './logoutFlows';
import { postCompanySelectorFlow } from './postCompanySelectorFlow';
import { postLoginFlow } from './postLoginFlow';
import { redirectToBiometricLogon } from './redirectToBiometricLogon';
import { isServed, runLoginRoad } from './runLoginRoad';
import { setupPinFlow } from './setupPinFlow';

function* setupPinLogin() {
  yield* call(setupPinFlow, false);
  yield* call(postLoginFlow);
}

function* navigateToPostCompanySelector() {
  yield* call(startGlobalActivity, LOGIN_MAIN_ACTIVITY_ID);
  yield* put(AppStatusActions.changeAreaRequest(AppArea.AUTH));
  yield* call(postCompanySelectorFlow);
}

/** A failure here would end all routines of the app; the error dialog leads to a new login. */
function* serve<Request extends Action>(road: (request: Request) => Generator, request: Request) {
  try {
    if (yield* call(isServed, request)) {
      yield* call(runLoginRoad, road, request);
    }
  } catch (error) {
    yield* put(ErrorHandlerActions.throwError(error));
  }
}

function* serveHardLogout(
  request: ReturnType<typeof FlowSagaActions.logoutAndRequireNationalScheme>,
) {
  try {
    yield* call(logoutAndRequireNationalScheme, request);
  } catch (error) {
    yield* put(ErrorHandlerActions.throwError(error, { retryAction: request }));
  }
}

/** The customer's data loads while the login scene still shows that it has accepted them. */
function* handleAuthenticationSuccess() {
  yield* put(BackgroundFetchingSagaActions.prefetchInitialCustomerData());
}

/** Logouts, and the logins that follow from something in the app. */
export default function* flowSaga() {
  yield* takeLatest(
    FlowSagaActions.LOGOUT,
    serve<ReturnType<typeof FlowSagaActions.logout>>,
    logoutAndNavigateToLogin,
  );
  yield* takeLatest(FlowSagaActions.LOGOUT_AND_REQUIRE_NATIONAL_SCHEME, serveHardLogout);
  yield* takeLatest(FlowSagaActions.REDIRECT_TO_BIOMETRIC_LOGON, serve, redirectToBiometricLogon);
  yield* takeLatest(FlowSagaActions.POST_COMPANY_SELECTOR, serve, navigateToPostCompanySelector);
  yield* takeLatest(FlowSagaActions.SETUP_PIN_LOGIN, serve, setupPinLogin);
  yield* takeLatest(
    AuthSagaActions.AUTHENTICATION_SUCCESS_PRE_ANIMATION_VIEW_COMPLETE,
    handleAuthenticationSuccess,
  );
}
