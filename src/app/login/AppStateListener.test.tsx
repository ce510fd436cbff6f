import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { LoginReducerActions } from '~/core/login/loginReducer';
import { AppStateListener } from './AppStateListener';

const showPage = (visibilityState: 'visible' | 'hidden') =>
  act(() => {
    Object.defineProperty(document, 'visibilityState', {
      value: visibilityState,
      configurable: true,
    });
    document.dispatchEvent(new Event('visibilitychange'));
  });

const logIn = LoginReducerActions.setUserLoggedIn(true);
const enterPin = AuthSagaActions.validateLoginPinCodeRequest('1234');
const refusePin = AuthSagaActions.validateLoginPinCodeFailure('1234');

test.each([
  { away: 300_000, before: [logIn], logouts: 0 },
  { away: 300_001, before: [logIn], logouts: 1 },
  { away: 600_000, before: [], logouts: 0 },
  { away: 600_000, before: [logIn], setBack: 600_000, logouts: 1 },
  { away: 600_000, before: [enterPin], logouts: 1 },
  { away: 600_000, before: [enterPin, refusePin], logouts: 0 },
  { away: 600_000, before: [], meanwhile: enterPin, logouts: 0 },
])(
  'away for $away ms after $before.length steps',
  ({ away, before, meanwhile, setBack = 0, logouts }) => {
    jest.useFakeTimers();
    const { store, actions } = createTestStore();
    for (const action of before) {
      store.dispatch(action);
    }
    render(
      <Provider store={store}>
        <AppStateListener />
      </Provider>,
    );
    const count = (type: string) => actions.filter((action) => action.type === type).length;
    jest.advanceTimersByTime(1_000_000);
    expect(count(SitecoreApiSagaActions.FETCH_KILL_SWITCH)).toBe(0);

    showPage('hidden');
    if (meanwhile) {
      store.dispatch(meanwhile);
    }
    jest.advanceTimersByTime(away);
    jest.setSystemTime(Date.now() - setBack);
    showPage('visible');
    expect(count(FlowSagaActions.LOGOUT)).toBe(logouts);
    expect(count(SitecoreApiSagaActions.FETCH_KILL_SWITCH)).toBe(1);
    jest.useRealTimers();
  },
);
