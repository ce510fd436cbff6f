import { take } from 'typed-redux-saga';

export default function* firstVisitSaga() {
  yield* take([]);
}
