import { delay, put } from 'typed-redux-saga';
import { ReadyReducerActions } from '~/app/store/readyReducer';

/** Until demo mode answers start-up, which waits for a content instance: shows the list of scenes. */
export default function* devInterceptorSaga() {
  yield* delay(0);
  yield* put(ReadyReducerActions.setReady(true));
}
