import { call, cancel, put, take } from 'typed-redux-saga';
import {
  SitecoreApiSagaActions,
  SitecoreFetchingPriority,
} from '~/content/client/SitecoreApiSagaActions';
import type { ActivityId } from '~/core/globalActivity/globalActivityReducer';
import { stopGlobalActivity } from '~/core/globalActivity/globalActivitySaga';

function* takeKillSwitchResult() {
  const { result } = yield* take<ReturnType<typeof SitecoreApiSagaActions.killSwitchSuccess>>(
    SitecoreApiSagaActions.KILL_SWITCH_SUCCESS,
  );
  return result;
}

/**
 * Returns when this version of the app may run. A withdrawn one ends the calling routine; a paused
 * one waits for an answer that lets it go on, which is asked for whenever the app comes back.
 */
export function* startupKillSwitchSaga(activityId: ActivityId) {
  yield* put(SitecoreApiSagaActions.fetchKillSwitch(SitecoreFetchingPriority.HIGH));
  const result = yield* call(takeKillSwitchResult);
  if (result.success) {
    return;
  }
  yield* call(stopGlobalActivity, activityId);
  if (result.error.type === 'kill') {
    yield* cancel();
  }
  if (result.error.type === 'suspend') {
    while (!(yield* call(takeKillSwitchResult)).success) {}
  }
}
