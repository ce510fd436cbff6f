import { call, delay, put, race, select, take, takeEvery } from 'typed-redux-saga';
import {
  ACTIVITY_FADE_DURATION,
  type ActivityAppearance,
  type ActivityId,
  GlobalActivityActions,
  globalActivitySelector,
} from './globalActivityReducer';

type StartOptions = { id: ActivityId; waitForTransitionComplete?: boolean } & ActivityAppearance;
type StopOptions = { id: ActivityId; waitForTransitionOut?: boolean };

let nextId = 0;

/** Nothing fades in any more once the list is empty, however it was emptied. */
function* waitUntilNothingIsShown() {
  while (yield* select(globalActivitySelector.currentActivity)) {
    yield* take('*');
  }
}

/** Returns the activity's id once the overlay covers the app. */
export function* startGlobalActivity(activity: ActivityId | StartOptions = nextId++) {
  const {
    id,
    waitForTransitionComplete = true,
    ...appearance
  }: StartOptions = typeof activity === 'object' ? activity : { id: activity };
  const shownBefore = yield* select(globalActivitySelector.currentActivity);
  yield* put(GlobalActivityActions.add({ id, ...appearance }));
  if (!shownBefore && waitForTransitionComplete) {
    yield* race({
      shown: take(GlobalActivityActions.TRANSITION_IN_COMPLETE),
      removed: call(waitUntilNothingIsShown),
    });
  }
  return id;
}

export function* stopGlobalActivity(activity: ActivityId | StopOptions) {
  const { id, waitForTransitionOut = false }: StopOptions =
    typeof activity === 'object' ? activity : { id: activity };
  const shownBefore = yield* select(globalActivitySelector.currentActivity);
  yield* put(GlobalActivityActions.remove(id));
  const stillShown = yield* select(globalActivitySelector.currentActivity);
  if (shownBefore && !stillShown && waitForTransitionOut) {
    yield* race({
      hidden: take(GlobalActivityActions.TRANSITION_OUT_COMPLETE),
      shownAgain: take(GlobalActivityActions.ADD),
      // An overlay that was never drawn reports no fade.
      timeout: delay(2 * ACTIVITY_FADE_DURATION),
    });
  }
}

function* startRequest({
  id,
  backgroundColor,
  spinnerThemeType,
  delayAfterTransition,
  resolve,
}: ReturnType<typeof GlobalActivityActions.startRequest>) {
  yield* call(startGlobalActivity, { id, backgroundColor, spinnerThemeType });
  if (delayAfterTransition) {
    yield* delay(delayAfterTransition);
  }
  resolve(id);
}

function* stopRequest({ id, resolve }: ReturnType<typeof GlobalActivityActions.stopRequest>) {
  yield* call(stopGlobalActivity, id);
  resolve(id);
}

export default function* globalActivitySaga() {
  yield* takeEvery(GlobalActivityActions.START_REQUEST, startRequest);
  yield* takeEvery(GlobalActivityActions.STOP_REQUEST, stopRequest);
}
