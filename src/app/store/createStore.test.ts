import { put, take, takeEvery } from 'typed-redux-saga';
import { RootActions } from '~/app/routines/RootActions';
import type { Routine } from '~/app/routines/Routine';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { createStore } from './createStore';
import { ReadyReducerActions } from './readyReducer';

let mockRoutines: Routine[] = [];
jest.mock('~/app/routines/getRoutines', () => ({ getRoutines: () => mockRoutines }));

const reported: unknown[] = [];

function* mockErrorHandler() {
  while (true) {
    reported.push(yield* take(ErrorHandlerActions.THROW_ERROR));
  }
}
jest.mock('~/app/errors/errorHandlerSaga', () => ({
  __esModule: true,
  default: () => mockErrorHandler(),
}));

function* hideTabsOnRequest() {
  yield* takeEvery('test/HIDE_TABS', function* () {
    yield* put(AppStatusActions.showTabs(false));
  });
}

function* failOnRequest(): Generator<unknown, void, never> {
  yield* take('test/FAIL');
  throw new Error('Broken routine');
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

test('a routine that fails ends all others; the customer learns of it and can start anew', async () => {
  const { store, areTabsShown } = start();
  store.dispatch({ type: 'test/FAIL' });
  await new Promise(process.nextTick);

  expect(reported).toEqual([
    ErrorHandlerActions.throwError(new Error('Broken routine'), {
      retryAction: RootActions.restart(),
    }),
  ]);
  store.dispatch({ type: 'test/HIDE_TABS' });
  expect(areTabsShown()).toBe(true);

  store.dispatch(RootActions.restart());
  await new Promise(process.nextTick);
  store.dispatch({ type: 'test/HIDE_TABS' });
  expect(areTabsShown()).toBe(false);
});
