import { take } from 'typed-redux-saga';

export default function* backgroundFetchingSaga() {
  yield* take([]);
}
