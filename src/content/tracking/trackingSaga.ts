import { take } from 'typed-redux-saga';

export default function* trackingSaga() {
  yield* take([]);
}
