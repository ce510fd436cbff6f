import { put, take, takeEvery } from 'typed-redux-saga';
import { TokenError } from '~/api/auth/TokenError';
import { SessionEndedError } from '~/api/client/customerSession';
import { RootActions } from '~/app/routines/RootActions';
import type { Routine } from '~/app/routines/Routine';
import { settle } from '~/app/testing/createFakeVyxApi';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalStatus } from '~/ui/components/dialog/dialogConstants';
import { createStore } from './createStore';
import { ReadyReducerActions } from './readyReducer';

let mockRoutines: Routine[] = [];
jest.mock('~/app/routines/getRoutines', () => ({ getRoutines: () => mockRoutines }));

function* hideTabsOnRequest() {
  yield* takeEvery('test/HIDE_TABS', function* () {
    yield* put(AppStatusActions.showTabs(false));
  });
}

let failure: Error;

function* failOnRequest(): Generator<unknown, void, never> {
  yield* take('test/FAIL');
  throw failure;
}

const start = () => {
  const store = createStore();
  return { store, areTabsShown: () => store.getState().appStatus.showTabs };
};

beforeEach(() => {
  mockRoutines = [hideTabsOnRequest, failOnRequest];
});

test('a restart brings back every initial value but the count of resets, and all routines', () => {
  const { store, areTabsShown } = start();
  const initial = store.getState();
  store.dispatch(ReadyReducerActions.setReady(true));
  store.dispatch({ type: 'test/HIDE_TABS' });
  expect(areTabsShown()).toBe(false);

  store.dispatch(RootActions.restart());
  store.dispatch(RootActions.restart());
  expect(store.getState()).toEqual({ ...initial, ui: { ...initial.ui, renderCycle: 2 } });

  store.dispatch({ type: 'test/HIDE_TABS' });
  expect(areTabsShown()).toBe(false);
});

test('after a shutdown nothing runs until a restart', () => {
  const { store, areTabsShown } = start();
  store.dispatch(RootActions.shutdown());
  store.dispatch({ type: 'test/HIDE_TABS' });
  expect(areTabsShown()).toBe(true);

  store.dispatch(RootActions.restart());
  store.dispatch({ type: 'test/HIDE_TABS' });
  expect(areTabsShown()).toBe(false);
});

test.each([
  new Error('Broken routine'),
  // On their own these end quietly, for somebody else leads on.
  new TokenError('No token', undefined),
  new SessionEndedError('Logged out'),
])('a routine that fails ends all others; the customer can start anew ($name)', async (error) => {
  failure = error;
  let pressOk = () => {};
  const showModal = jest.spyOn(Dialog, 'showModal').mockImplementation(
    ({ buttons = [] }) =>
      new Promise((resolve) => {
        pressOk = () =>
          resolve({
            dialogId: 0,
            payload: { buttonId: buttons[0]?.id, status: ModalStatus.BUTTON_PRESSED },
          });
      }),
  );
  const { store, areTabsShown } = start();
  store.dispatch({ type: 'test/FAIL' });
  await settle();
  expect(showModal).toHaveBeenCalledTimes(1);
  store.dispatch({ type: 'test/HIDE_TABS' });
  expect(areTabsShown()).toBe(true);

  pressOk();
  await settle();
  store.dispatch({ type: 'test/HIDE_TABS' });
  expect(areTabsShown()).toBe(false);
  showModal.mockRestore();
});
