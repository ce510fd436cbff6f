import { fireEvent, render, screen } from '@testing-library/react';
import { KeyButtonText } from './KeyButtonText';
import { NumKeyboard } from './NumKeyboard';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pressAfter = (pause: number, name: string) => {
  jest.advanceTimersByTime(pause);
  fireEvent.click(screen.getByRole('button', { name }));
};

test('a key that bounces counts once; different keys all count, however fast', () => {
  const pressed: string[] = [];
  const submit = () => pressed.push('submit');
  render(
    <NumKeyboard
      show
      onNumKeyPress={(digit) => pressed.push(digit)}
      renderRightKeyButton={() => <KeyButtonText text="OK" onPress={submit} />}
    />,
  );
  pressAfter(0, '1');
  pressAfter(10, '1');
  pressAfter(15, '1');
  pressAfter(25, '1');
  pressAfter(5, '2');
  pressAfter(5, '3');
  pressAfter(0, 'OK');
  expect(pressed).toEqual(['1', '1', '2', '3', 'submit']);
});

test('a keyboard that is disabled or hidden takes no digits', () => {
  const onNumKeyPress = jest.fn();
  const { rerender } = render(<NumKeyboard show disabled onNumKeyPress={onNumKeyPress} />);
  pressAfter(0, '1');
  rerender(<NumKeyboard show={false} onNumKeyPress={onNumKeyPress} />);
  expect(screen.queryByRole('button', { name: '1' })).toBeNull();
  expect(onNumKeyPress).not.toHaveBeenCalled();
});
