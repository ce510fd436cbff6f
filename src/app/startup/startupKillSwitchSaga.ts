import { call, put, take } from 'typed-redux-saga';
import {
  SitecoreApiSagaActions,
  SitecoreFetchingPriority,
} from '~/content/client/SitecoreApiSagaActions';
import type { ActivityId } from '~/core/globalActivity/globalActivityReducer';
import { stopGlobalActivity } from '~/core/globalActivity/globalActivitySaga';

/** Of any other kind, the bank's notice covers the app, which starts beneath it. */
const stops: readonly string[] = ['kill', 'suspend'];

function* readAnswer() {
  const { result } = yield* take<ReturnType<typeof SitecoreApiSagaActions.killSwitchSuccess>>(
    SitecoreApiSagaActions.KILL_SWITCH_SUCCESS,
  );
  return result;
}

/**
 * Returns when this version of the app may run. The bank can stop it for a while or for good, and
 * take either back: it is asked again whenever the app comes back.
 */
export function* startupKillSwitchSaga(activityId: ActivityId) {
  yield* put(SitecoreApiSagaActions.fetchKillSwitch(SitecoreFetchingPriority.HIGH));
  let answer = yield* call(readAnswer);
  while (!answer.success) {
    yield* call(stopGlobalActivity, activityId);
    if (!stops.includes(answer.error.type)) {
      return;
    }
    answer = yield* call(readAnswer);
  }
}
