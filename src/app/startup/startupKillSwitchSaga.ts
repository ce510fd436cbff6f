import { call, put, take } from 'typed-redux-saga';
import {
  SitecoreApiSagaActions,
  SitecoreFetchingPriority,
} from '~/content/client/SitecoreApiSagaActions';
import type { ActivityId } from '~/core/globalActivity/globalActivityReducer';
import { stopGlobalActivity } from '~/core/globalActivity/globalActivitySaga';

function* mayRun() {
  const { result } = yield* take<ReturnType<typeof SitecoreApiSagaActions.killSwitchSuccess>>(
    SitecoreApiSagaActions.KILL_SWITCH_SUCCESS,
  );
  return result.success;
}

/**
 * Returns when this version of the app may run. The bank can stop it for a while or for good, and
 * take either back: it is asked again whenever the app comes back.
 */
export function* startupKillSwitchSaga(activityId: ActivityId) {
  yield* put(SitecoreApiSagaActions.fetchKillSwitch(SitecoreFetchingPriority.HIGH));
  while (!(yield* call(mayRun))) {
    yield* call(stopGlobalActivity, activityId);
  }
}
