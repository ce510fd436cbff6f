import { all, call, put, select, takeLatest } from 'typed-redux-saga';
import type { AuthApi } from '~/api/auth/AuthApi';
import type { ResponseStore } from '~/api/client/ResponseStore';
import { queryClient } from '~/api/provider/queryClient';
import { createLogger } from '~/base/createLogger';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { apiEnvironmentSelector } from '~/dev/environments/apiEnvironmentReducer';
import { psd2Saga } from '~/ui/scenes/aggregated-accounts/shared/psd2Saga';
import { CLEAR_CACHE } from './ApiActions';
import { getSagas } from './getSagas';
import type { InitializedApis } from './initializeApis';

const logger = createLogger('apiSaga');

function* fakeLogin(authApi: AuthApi) {
  try {
    const { signTokenPayload } = yield* select(apiEnvironmentSelector.vyx);
    const accessToken = yield* call([authApi, authApi.fakeLogin], signTokenPayload);
    yield* put(AuthSagaActions.loginSuccessRequest(accessToken));
  } catch (error) {
    // The login waits for its success: OK tries again.
    const retryAction = AuthSagaActions.fakeLoginRequest();
    yield* put(ErrorHandlerActions.throwError(error, { retryAction }));
  }
}

/** Test environments let an example customer in without a login at the access provider. */
export function* watchFakeLoginRequests(authApi: AuthApi) {
  yield* takeLatest(AuthSagaActions.FAKE_LOGIN_REQUEST, fakeLogin, authApi);
}

const clearCache = (apiCache: ResponseStore) => {
  logger.log('Clear API response cache');
  apiCache.clear();
};

export function* watchClearCacheRequests(apiCache: ResponseStore) {
  yield* takeLatest(CLEAR_CACHE, clearCache, apiCache);
}

/** Everything that answers requests to the back end, until the app starts over. */
export function* initializeApiSagas({ vyxApi, apiCache, enableTink, authApi }: InitializedApis) {
  yield* all([
    ...getSagas(vyxApi, queryClient, enableTink).map((routine) => call(routine)),
    call(watchFakeLoginRequests, authApi),
    call(watchClearCacheRequests, apiCache),
    call(psd2Saga),
  ]);
}
