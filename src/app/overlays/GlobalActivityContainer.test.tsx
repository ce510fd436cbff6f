import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import { startGlobalActivity, stopGlobalActivity } from '~/core/globalActivity/globalActivitySaga';
import { GlobalActivityContainer } from './GlobalActivityContainer';

test('the overlay tells flows when it has covered the app, and when it has uncovered it', async () => {
  const { store, run } = createTestStore();
  render(
    <Provider store={store}>
      <GlobalActivityContainer />
    </Provider>,
  );

  await act(() => run(() => startGlobalActivity('a')).toPromise());
  await act(() =>
    run(() => stopGlobalActivity({ id: 'a', waitForTransitionOut: true })).toPromise(),
  );
  await act(() => run(() => startGlobalActivity('b')).toPromise());
});
