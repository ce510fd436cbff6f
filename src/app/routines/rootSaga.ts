import type { Task } from 'redux-saga';
import { cancel, fork, put, take, takeLatest } from 'typed-redux-saga';
import { ResetStoreActions } from '~/app/store/ResetStoreActions';
import { getRoutines } from './getRoutines';
import { RESTART_REQUEST, SHUTDOWN_REQUEST } from './RootActions';

function* shutdown(tasks: Task[]) {
  yield* cancel(tasks);
}

function* initializeSagas() {
  const tasks: Task[] = [];
  for (const routine of getRoutines()) {
    tasks.push(yield* fork(routine));
  }
  yield* takeLatest(SHUTDOWN_REQUEST, shutdown, tasks);
}

/** The one routine that the store starts; it starts all others, and starts them anew when asked. */
export default function* rootSaga() {
  while (true) {
    const routines = yield* fork(initializeSagas);
    yield* take(RESTART_REQUEST);
    yield* put(ResetStoreActions.resetStore());
    yield* cancel(routines);
  }
}
