import { take } from 'typed-redux-saga';

export default function* marketingOverlaySaga() {
  yield* take([]);
}
