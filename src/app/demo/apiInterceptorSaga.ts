import { call, fork, select, take } from 'typed-redux-saga';
import type { RootState } from '~/app/store/rootReducer';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { apiEnvironmentSelector } from '~/dev/environments/apiEnvironmentReducer';
import { holdRequests } from './holdRequests';
import { loadApiInterceptorSaga } from './loadApiInterceptorSaga';

const isAnythingMocked = (state: RootState) =>
  apiEnvironmentSelector.sitecore(state).mock ||
  apiEnvironmentSelector.vyx(state).mock ||
  apiEnvironmentSelector.functionalTest(state).functionalTestEnabled;

function* intercept() {
  const { api } = yield* take<ReturnType<typeof SitecoreApiSagaActions.sitecoreApiInit>>(
    SitecoreApiSagaActions.SITECORE_API_INIT,
  );
  if (!(yield* select(isAnythingMocked))) {
    return;
  }
  // Start-up asks for content at once, and the mocks are still to be loaded.
  const releaseRequests = holdRequests(api.httpInstance);
  const { interceptApis } = yield* call(loadApiInterceptorSaga);
  yield* fork(interceptApis, api);
  releaseRequests();
}

/** Development builds: puts the mocks that the environment asks for in the place of the network. */
export default function* apiInterceptorSaga() {
  yield* fork(intercept);
}
