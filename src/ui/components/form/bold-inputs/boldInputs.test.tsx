import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import type { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import type { NumericKeyboardPayload } from '../numeric-keyboard/useNumericKeyboard';
import { BoldInputNumeric } from './BoldInputNumeric';
import { BoldSelect } from './BoldSelect';
import { parseValue, stepDown, stepUp } from './numericSteps';

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

const Sample = () => {
  const [value, setValue] = useState(183);
  return <BoldInputNumeric value={value} onChange={setValue} step={12} min={100} max={200} />;
};

test('a number goes by steps to its bounds, or to what was typed', async () => {
  const { store, actions } = createTestStore();
  render(
    <Provider store={store}>
      <Sample />
    </Provider>,
  );
  press('+12');
  press('+12');
  expect(screen.getByRole('button', { name: '200' })).toBeTruthy();
  press('+12');
  press('−12');
  press('188');

  const { config } = actions.at(-1) as ReturnType<typeof AppNavigationActions.navigateRequest>;
  const payload = config.payload as NumericKeyboardPayload;
  expect(payload).toMatchObject({ value: 188, minValue: 100, maxValue: 200 });
  await act(async () => payload.onSubmit?.(150));
  expect(screen.getByRole('button', { name: '150' })).toBeTruthy();
});

test.each([
  [undefined, 0],
  ['', 0],
  ['12.7', 12],
  [12.7, 12.7],
])('the value %j is read as %s', (value, number) => {
  expect(parseValue(value)).toBe(number);
});

test('steps are exact, and stop at the bounds, where there are any', () => {
  expect(stepDown(8.2, { step: 1 })).toBe(7.2);
  expect(stepUp(0.2, { step: 0.1 })).toBe(0.3);
  expect(stepDown(105, { step: 12, min: 100 })).toBe(100);
  expect(stepDown(5, { step: 12 })).toBe(-7);
  expect(stepUp(195, { step: 12, max: 200 })).toBe(200);
});

test('the options go round, and an unknown value shows the first one', () => {
  const options = ['A', 'B', 'C'].map((label) => ({ label, value: label }));
  const onChange = jest.fn();
  const { rerender } = render(<BoldSelect options={options} value="?" onChange={onChange} />);
  expect(screen.getByText('A')).toBeTruthy();
  press('C');
  rerender(<BoldSelect options={options} value="C" onChange={onChange} />);
  press('A');
  expect(onChange.mock.calls).toEqual([['C'], ['A']]);
});
