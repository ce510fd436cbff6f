import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { createTestDataContext } from '~/content/dataContext/testing/createTestDataContext';
import { DatePicker } from './DatePicker';

const getMarkedDay = () =>
  screen.getByTestId('calendarId').querySelector('[aria-pressed="true"]')?.textContent;

test.each([
  { followsDate: false, marked: '12' },
  { followsDate: true, marked: '20' },
])('a date that changes after a press, followed: $followsDate', ({ followsDate, marked }) => {
  const { store } = createTestStore();
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(createTestDataContext()));
  const draw = (currentDate: string) => (
    <Provider store={store}>
      <DatePicker
        currentDate={currentDate}
        followsDate={followsDate}
        minDate="2026-03-01"
        onDayPress={() => undefined}
      />
    </Provider>
  );
  const { rerender } = render(draw('2026-03-05'));
  expect(getMarkedDay()).toBe('5');
  fireEvent.click(screen.getByText('12'));
  expect(getMarkedDay()).toBe('12');
  rerender(draw('2026-03-20'));
  expect(getMarkedDay()).toBe(marked);
});
