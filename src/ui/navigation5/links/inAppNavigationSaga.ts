import { take } from 'typed-redux-saga';

export default function* inAppNavigationSaga() {
  yield* take([]);
}
