import type { Routine } from '~/app/routines/Routine';
import { createTestStore } from '~/app/testing/createTestStore';
import { GlobalActivityActions, globalActivitySelector } from './globalActivityReducer';
import globalActivitySaga, { startGlobalActivity, stopGlobalActivity } from './globalActivitySaga';

const setUp = () => {
  const { store, run: runTask } = createTestStore();
  const run = (flow: Routine) => {
    const task = runTask(flow);
    return { isDone: () => !task.isRunning(), result: () => task.result() };
  };
  return { store, run, current: () => globalActivitySelector.currentActivity(store.getState()) };
};

test('only the first activity waits for the overlay, whose colours it decides', () => {
  const { store, run, current } = setUp();
  const first = run(() => startGlobalActivity({ id: 'a', backgroundColor: 'red' }));
  const second = run(() => startGlobalActivity('b'));
  expect([first.isDone(), second.isDone()]).toEqual([false, true]);

  store.dispatch(GlobalActivityActions.transitionInComplete());
  expect(first.result()).toBe('a');

  run(() => startGlobalActivity({ id: 'a', backgroundColor: 'blue' }));
  expect(current()).toMatchObject({ id: 'a', backgroundColor: 'red' });
  run(() => stopGlobalActivity('a'));
  expect(current()).toMatchObject({ id: 'b' });
});

test.each([
  ['stopped', GlobalActivityActions.remove('a')],
  ['cleared', GlobalActivityActions.clearAll()],
])('nobody waits for the fade-in of an activity that was %s before it', (_how, removal) => {
  const { store, run } = setUp();
  const start = run(() => startGlobalActivity('a'));
  store.dispatch(removal);
  expect(start.isDone()).toBe(true);
});

test('a stop that waits for the fade-out returns at once when nothing was shown', () => {
  const { store, run } = setUp();
  const stop = () => stopGlobalActivity({ id: 'a', waitForTransitionOut: true });
  expect(run(stop).isDone()).toBe(true);

  store.dispatch(GlobalActivityActions.add({ id: 'a' }));
  const stopping = run(stop);
  expect(stopping.isDone()).toBe(false);
  store.dispatch(GlobalActivityActions.transitionOutComplete());
  expect(stopping.isDone()).toBe(true);
});

test('screens get their answer after the fade-in and the delay they asked for', async () => {
  jest.useFakeTimers();
  const { store, run } = setUp();
  run(globalActivitySaga);
  const resolve = jest.fn();
  store.dispatch(
    GlobalActivityActions.startRequest({ id: 'a', resolve, delayAfterTransition: 100 }),
  );
  store.dispatch(GlobalActivityActions.transitionInComplete());
  await jest.advanceTimersByTimeAsync(99);
  expect(resolve).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(resolve).toHaveBeenCalledWith('a');
  jest.useRealTimers();
});
