import { take } from 'typed-redux-saga';

export default function* devInterceptorSaga() {
  yield* take([]);
}
