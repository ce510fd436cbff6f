import { fireEvent, render, screen } from '@testing-library/react';
import { ButtonPlain } from './ButtonPlain';
import { getSidePaddings } from './buttonPlainStyles';
import { ContentButton, ContentType } from './ContentButton';
import { IconN80Button } from './IconN80Button';
import { IconN112Button } from './IconN112Button';
import { Switch } from './Switch';
import { TabButton } from './TabButton';

test.each([
  ['text', ButtonPlain, { title: 'Send' }],
  ['icon', IconN80Button, { name: 'bell', accessibilityLabel: 'Send' }],
  ['large icon', IconN112Button, { name: 'bell', accessibilityLabel: 'Send' }],
] as const)('a disabled %s button says so and ignores presses', (_, Button, props) => {
  const onPress = jest.fn();
  const draw = (disabled: boolean) => (
    // @ts-expect-error Each row has the properties of its own button.
    <Button {...props} disabled={disabled} onPress={onPress} />
  );
  const { rerender } = render(draw(true));
  const button = screen.getByRole('button', { name: 'Send' });
  fireEvent.click(button);
  expect(onPress).not.toHaveBeenCalled();
  expect(button.getAttribute('aria-disabled')).toBe('true');

  rerender(draw(false));
  fireEvent.click(button);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a switch asks for the opposite value and turns when its owner agrees', () => {
  const onPress = jest.fn();
  const draw = (value: boolean) => (
    <Switch accessibilityLabel="Alerts" value={value} onPress={onPress} />
  );
  const { rerender } = render(draw(true));
  const isOn = () => screen.getByRole('switch', { name: 'Alerts' }).getAttribute('aria-checked');
  fireEvent.click(screen.getByRole('switch'));
  expect(onPress).toHaveBeenCalledWith(false);
  expect(isOn()).toBe('true');
  rerender(draw(false));
  expect(isOn()).toBe('false');
});

test('only an inactive tab can be chosen', () => {
  const onPress = jest.fn();
  render(
    <>
      <TabButton title="A" active onPress={() => onPress('A')} />
      <TabButton title="B" onPress={() => onPress('B')} />
    </>,
  );
  fireEvent.click(screen.getByRole('button', { name: 'A' }));
  fireEvent.click(screen.getByRole('button', { name: 'B' }));
  expect(onPress.mock.calls).toEqual([['B']]);
});

test.each([
  [undefined, ContentType.TEXT, 'Choose'],
  [0, ContentType.NUMBER, 'Choose'],
  ['Anna', ContentType.TEXT, 'Anna'],
  [12, ContentType.NUMBER, '12'],
  ['Anna', undefined, ''],
])('a choice of %j as %s shows "%s"', (content, contentType, expected) => {
  render(<ContentButton placeholder="Choose" content={content} contentType={contentType} />);
  expect(screen.getByRole('button').textContent).toBe(expected);
});

test.each([
  [
    { hasIcon: true, hasFlag: true },
    { paddingLeft: 22, paddingRight: 30 },
  ],
  [
    { hasIcon: true, hasFlag: false },
    { paddingLeft: 26, paddingRight: 30 },
  ],
  [
    { hasIcon: false, hasFlag: false, padding: 0, paddingLeft: 20 },
    { paddingLeft: 20, paddingRight: 0 },
  ],
])('a button with %j has the paddings %j', (given, expected) => {
  expect(getSidePaddings({ size: 'normal', ...given })).toEqual(expected);
});
