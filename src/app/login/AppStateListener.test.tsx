import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { AppStateListener } from './AppStateListener';
import { FlowSagaActions } from './FlowSagaActions';
import { LoginReducerActions } from './loginReducer';

const showPage = (visibilityState: 'visible' | 'hidden') =>
  act(() => {
    Object.defineProperty(document, 'visibilityState', {
      value: visibilityState,
      configurable: true,
    });
    document.dispatchEvent(new Event('visibilitychange'));
  });

test.each([
  { away: 300_000, isLoggedIn: true, logouts: 0 },
  { away: 300_001, isLoggedIn: true, logouts: 1 },
  { away: 600_000, isLoggedIn: false, logouts: 0 },
])('away for $away ms, logged in: $isLoggedIn', ({ away, isLoggedIn, logouts }) => {
  jest.useFakeTimers();
  const { store, actions } = createTestStore();
  store.dispatch(LoginReducerActions.setUserLoggedIn(isLoggedIn));
  render(
    <Provider store={store}>
      <AppStateListener />
    </Provider>,
  );
  const count = (type: string) => actions.filter((action) => action.type === type).length;
  jest.advanceTimersByTime(1_000_000);
  expect(count(SitecoreApiSagaActions.FETCH_KILL_SWITCH)).toBe(0);

  showPage('hidden');
  jest.advanceTimersByTime(away);
  showPage('visible');
  expect(count(FlowSagaActions.LOGOUT)).toBe(logouts);
  expect(count(SitecoreApiSagaActions.FETCH_KILL_SWITCH)).toBe(1);
  jest.useRealTimers();
});
