import { take } from 'typed-redux-saga';

export default function* demoLoginSaga() {
  yield* take([]);
}
