import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { TextInputEntity, type TextInputEntityProps } from './TextInputEntity';
import { getCounter } from './TextInputEntityCounter';

const events: [string, string][] = [];
const tell = (event: string) => (text: string) => events.push([event, text]);

const Sample = ({ onChangeText, ...props }: TextInputEntityProps) => {
  const [value, setValue] = useState('');
  return (
    <TextInputEntity
      {...props}
      label="Code"
      value={value}
      onChangeText={(text) => {
        onChangeText?.(text);
        setValue(text);
      }}
    />
  );
};

const getInput = () => screen.getByLabelText<HTMLInputElement>('Code');
const enter = (value: string) => fireEvent.change(getInput(), { target: { value } });

beforeEach(() => events.splice(0));

test('a pasted text is filtered, cut to the limit, and its rest handed on', () => {
  render(
    <Sample
      maxLength={4}
      inputFilter={(text) => text.replaceAll(' ', '')}
      onChangeText={tell('change')}
      onMaxLengthReached={tell('reached')}
      onOverflow={tell('overflow')}
    />,
  );
  enter('12 34 56');
  enter('123');
  enter('12 34');

  expect(events).toEqual([
    ['change', '1234'],
    ['reached', '1234'],
    ['overflow', '56'],
    ['change', '123'],
    ['change', '1234'],
    ['reached', '1234'],
  ]);
});

test('deleting a character of a full text is told, also after the field was left', () => {
  render(<Sample maxLength={4} onMaxLengthLeave={tell('leave')} />);
  for (const value of ['1', '12', '123', '1234']) {
    enter(value);
  }
  fireEvent.blur(getInput());
  fireEvent.focus(getInput());
  enter('123');

  expect(events).toEqual([['leave', '123']]);
});

test('an unfocused field shows its formatted text, uncut, a focused one the typed text', () => {
  render(<Sample showInactiveValue inactiveValue="12-34" maxLength={4} />);
  enter('1234');
  expect(getInput()).toMatchObject({ value: '12-34', maxLength: -1 });

  fireEvent.focus(getInput());
  expect(getInput()).toMatchObject({ value: '1234', maxLength: 4 });
});

test('who comes with the Tab key types over the whole text, also where it was formatted', () => {
  render(<Sample showInactiveValue inactiveValue="12-34" />);
  enter('1234');
  getInput().select();
  fireEvent.focus(getInput());
  expect(getInput()).toMatchObject({ value: '1234', selectionStart: 0, selectionEnd: 4 });
});

test.each([
  ['abc', 10, '3 / 10', false],
  ['123456789012', 10, '-2', true],
  ['12345', 0, '5 / 0', false],
  [undefined, 4, '0 / 4', false],
])('the counter for %s against %s is %s', (value, limit, text, isExceeded) => {
  expect(getCounter(value, limit)).toEqual({ text, isExceeded });
});

test('an error takes the place of the information, and is read with the name of its field', () => {
  const { rerender } = render(
    <TextInputEntity
      label="Code"
      error="Too long"
      informationText="Four digits"
      accessibilityErrorInInputFieldLabel="{{fieldLabel}}: {{error}}"
    />,
  );
  expect(screen.getByLabelText('Code: Too long')).toBeTruthy();
  expect(screen.queryByText('Four digits')).toBeNull();

  rerender(<TextInputEntity error="Too long" hideErrorMessage informationText="Four digits" />);
  expect(screen.getByText('Four digits')).toBeTruthy();
});
