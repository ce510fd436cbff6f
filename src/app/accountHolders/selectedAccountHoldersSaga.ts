import { take } from 'typed-redux-saga';

export function* selectedAccountHoldersSaga() {
  yield* take([]);
}
