import { take } from 'typed-redux-saga';

export default function* authSaga() {
  yield* take([]);
}
