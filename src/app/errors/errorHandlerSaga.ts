import { take } from 'typed-redux-saga';

export default function* errorHandlerSaga() {
  yield* take([]);
}
