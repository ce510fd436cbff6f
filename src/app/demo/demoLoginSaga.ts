import { call, fork, put, select, take, takeLatest } from 'typed-redux-saga';
import { DEFAULT_LOGIN_REDIRECT_URL } from '~/api/auth/AuthApi';
import { BiometricAuthenticationSupport } from '~/api/auth/BiometricAuthenticationSupport';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { secureDeviceStorage } from '~/base/storage/secureDeviceStorage';
import type { SitecoreApi } from '~/content/client/SitecoreApi';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { DemoLoginActions } from '~/core/demoMode/DemoLoginActions';
import { DemoModeActions, demoModeSelector } from '~/core/demoMode/demoModeReducer';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { SitecoreFeatureFlagStatus } from '~/core/featureFlags/SitecoreFeature';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { LOGIN_MAIN_ACTIVITY_ID } from '~/core/globalActivity/activityIds';
import { startGlobalActivity, stopGlobalActivity } from '~/core/globalActivity/globalActivitySaga';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { LoginReducerActions } from '~/core/login/loginReducer';
import { createPkceBundle } from '~/platform/crypto/createPkceBundle';
import { loadApiInterceptorSaga } from './loadApiInterceptorSaga';

/** Any code does: the mock back end gives tokens for each. */
const AUTHORISATION_CODE = '123';

/** Steps of the login that would only keep a visitor from the demo. */
const skippedSteps = [
  SitecoreFeatureFlagName.TERMS,
  SitecoreFeatureFlagName.ONGOING_DUE_DILIGENCE,
  SitecoreFeatureFlagName.RELEASE_NOTES,
  SitecoreFeatureFlagName.CONFIRM_USER_INFORMATION,
];

function* logInToDemo(contentApi: SitecoreApi) {
  yield* call(startGlobalActivity, LOGIN_MAIN_ACTIVITY_ID);
  const { mockApis, accompanyVisitor } = yield* call(loadApiInterceptorSaga);
  const { api, authApi } = VyxApiProvider.assertApis();
  yield* call(mockApis, contentApi, api, authApi);
  if (!(yield* select(demoModeSelector.isBackEndMocked))) {
    // The next start asks the real bank, which knows neither the demo's tokens nor its PIN.
    yield* call(secureDeviceStorage.keepDevice);
  }
  yield* put(DemoModeActions.activate());
  yield* put(
    SitecoreApiSagaActions.setFeatures(
      skippedSteps.map((name) => ({ name, status: SitecoreFeatureFlagStatus.DISABLED })),
    ),
  );
  yield* put(
    LoginReducerActions.setBiometricAuthenticationSupport(BiometricAuthenticationSupport.NONE),
  );
  const pkceBundle = yield* call(createPkceBundle);
  yield* put(
    AuthSagaActions.authCodeReceived(AUTHORISATION_CODE, pkceBundle, DEFAULT_LOGIN_REDIRECT_URL),
  );
  yield* fork(accompanyVisitor);
}

function* startDemoLogin(contentApi: SitecoreApi) {
  try {
    yield* call(logInToDemo, contentApi);
  } catch (error) {
    yield* call(stopGlobalActivity, LOGIN_MAIN_ACTIVITY_ID);
    yield* put(ErrorHandlerActions.throwError(error));
  }
}

function* intercept() {
  const { api } = yield* take<ReturnType<typeof SitecoreApiSagaActions.sitecoreApiInit>>(
    SitecoreApiSagaActions.SITECORE_API_INIT,
  );
  yield* takeLatest(DemoLoginActions.START, startDemoLogin, api);
}

/** Waits for the hidden demo login, after which the app answers its own requests. */
export default function* demoLoginSaga() {
  yield* fork(intercept);
}
