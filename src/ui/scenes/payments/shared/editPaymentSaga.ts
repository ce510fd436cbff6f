import { take } from 'typed-redux-saga';

export default function* editPaymentSaga() {
  yield* take([]);
}
