import { take } from 'typed-redux-saga';

export default function* apiInterceptorSaga() {
  yield* take([]);
}
