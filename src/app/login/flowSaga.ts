import { take } from 'typed-redux-saga';

export default function* flowSaga() {
  yield* take([]);
}
