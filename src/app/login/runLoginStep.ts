import { call } from 'typed-redux-saga';
import { LOGIN_MAIN_ACTIVITY_ID } from '~/core/globalActivity/activityIds';
import type { ActivityId } from '~/core/globalActivity/globalActivityReducer';
import { startGlobalActivity } from '~/core/globalActivity/globalActivitySaga';

export function* coverScreen() {
  yield* call(startGlobalActivity, {
    id: LOGIN_MAIN_ACTIVITY_ID,
    waitForTransitionComplete: false,
  });
}

/**
 * A step uncovers the screen to show a scene of its own, and some leave it so. Beneath lies a spent
 * login scene, which must not be answered a second time.
 */
export function* runLoginStep(step: (activityId: ActivityId) => Generator) {
  yield* call(step, LOGIN_MAIN_ACTIVITY_ID);
  yield* call(coverScreen);
}
