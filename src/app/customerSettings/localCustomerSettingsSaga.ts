import { take } from 'typed-redux-saga';

export default function* localCustomerSettingsSaga() {
  yield* take([]);
}
