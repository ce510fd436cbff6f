import { take } from 'typed-redux-saga';

export default function* dialogSagas() {
  yield* take([]);
}
