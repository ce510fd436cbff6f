import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { createTestDataContext } from '~/content/dataContext/testing/createTestDataContext';
import { DatePicker } from './DatePicker';

const getMarkedDay = () =>
  screen.getByTestId('calendarId').querySelector('[aria-pressed="true"]')?.textContent;

type Props = Omit<ComponentProps<typeof DatePicker>, 'onDayPress'>;

const createDrawing = () => {
  const { store } = createTestStore();
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(createTestDataContext()));
  return (props: Props) => (
    <Provider store={store}>
      <DatePicker {...props} onDayPress={() => undefined} />
    </Provider>
  );
};

test.each([
  { followsDate: false, marked: '12' },
  { followsDate: true, marked: '20' },
])('a date that changes after a press, followed: $followsDate', ({ followsDate, marked }) => {
  const drawPicker = createDrawing();
  const draw = (currentDate: string) =>
    drawPicker({ currentDate, followsDate, minDate: '2026-03-01' });
  const { rerender } = render(draw('2026-03-05'));
  expect(getMarkedDay()).toBe('5');
  fireEvent.click(screen.getByText('12'));
  expect(getMarkedDay()).toBe('12');
  rerender(draw('2026-03-20'));
  expect(getMarkedDay()).toBe(marked);
});

test('without a date, a calendar opens in the month where one can be picked', () => {
  const disabledDays = ['2100-04-30', '2100-05-01', '2100-05-02'];
  render(createDrawing()({ minDate: '2100-04-30', disabledDays }));
  expect(screen.getByText(/^maj 2100$/i)).toBeTruthy();
});

test('a date that the bank writes as its own midnight opens in its month', () => {
  render(createDrawing()({ initialDate: '2100-05-01T00:00:00+02:00' }));
  expect(screen.getByText(/^maj 2100$/i)).toBeTruthy();
});
