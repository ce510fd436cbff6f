import { take } from 'typed-redux-saga';

export default function* actionCenterPaymentItemsSaga() {
  yield* take([]);
}
