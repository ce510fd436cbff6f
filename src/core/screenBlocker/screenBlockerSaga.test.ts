import { createTestStore } from '~/app/testing/createTestStore';
import { screenBlockerActiveSelector } from './screenBlockerActiveReducer';
import screenBlockerSaga, { ScreenBlockerSagaActions } from './screenBlockerSaga';

test('the cover is off at once, and on again only 3 s after the last request', async () => {
  jest.useFakeTimers();
  const { store } = createTestStore(screenBlockerSaga);
  const isActive = () => screenBlockerActiveSelector.active(store.getState());

  store.dispatch(ScreenBlockerSagaActions.setActive(false));
  expect(isActive()).toBe(false);
  store.dispatch(ScreenBlockerSagaActions.setActive(true));
  await jest.advanceTimersByTimeAsync(2999);
  store.dispatch(ScreenBlockerSagaActions.setActive(false));
  await jest.advanceTimersByTimeAsync(3000);
  expect(isActive()).toBe(false);

  store.dispatch(ScreenBlockerSagaActions.setActive(true));
  await jest.advanceTimersByTimeAsync(3000);
  expect(isActive()).toBe(true);
  jest.useRealTimers();
});
