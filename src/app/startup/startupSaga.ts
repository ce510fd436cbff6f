import { delay, fork, put } from 'typed-redux-saga';
import { ReadyReducerActions } from '~/app/store/readyReducer';

function* startup() {
  // The routines after this one in the start list must be listening before the first action.
  yield* delay(0);
  yield* put(ReadyReducerActions.setReady(true));
}

export default function* startupSaga() {
  yield* fork(startup);
}
