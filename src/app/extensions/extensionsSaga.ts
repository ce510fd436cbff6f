import { put } from 'typed-redux-saga';
import { AppStatusActions } from '~/app/appStatus/AppStatusActions';

export default function* extensionsSaga() {
  yield* put(AppStatusActions.readyNavigationState());
}
