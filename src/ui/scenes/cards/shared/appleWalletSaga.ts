import { take } from 'typed-redux-saga';

export default function* appleWalletSaga() {
  yield* take([]);
}
