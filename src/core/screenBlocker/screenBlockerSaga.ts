import { delay, put, takeLatest } from 'typed-redux-saga';
import { createAction } from '~/base/createAction';
import { ScreenBlockerActiveReducerActions } from './screenBlockerActiveReducer';

export const SET_ACTIVE = 'screenBlockerSaga/SET_ACTIVE';

export const ScreenBlockerSagaActions = {
  setActive: (setActive: boolean) => createAction(SET_ACTIVE, { setActive }),
};

/** The system's biometric prompt makes the app inactive for a while after it has been answered. */
const ACTIVATION_DELAY = 3000;

function* activateScreenBlocker({
  setActive,
}: ReturnType<typeof ScreenBlockerSagaActions.setActive>) {
  if (setActive) {
    yield* delay(ACTIVATION_DELAY);
  }
  yield* put(ScreenBlockerActiveReducerActions.setActive(setActive));
}

export default function* screenBlockerSaga() {
  yield* takeLatest(SET_ACTIVE, activateScreenBlocker);
}
