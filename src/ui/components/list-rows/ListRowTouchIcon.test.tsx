/*
 * Checks who gets a tap on a row with an icon: the icon's own press if it has one, otherwise the
 * row.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { ListRowTouchIcon } from './ListRowTouchIcon';

const press = (element: HTMLElement) => {
  fireEvent.click(element);
};

// The last two columns list the presses expected after a tap on the icon and after one on the
// title. With both handlers set, the icon's tap must not reach the row as well.
test.each([
  ['both', true, true, ['icon'], ['row']],
  ['the row only', false, true, ['row'], ['row']],
  ['the icon only', true, false, ['icon'], []],
])(
  'with a press for %s, a tap reaches the right one',
  (_, hasIconPress, hasRowPress, onIcon, onRow) => {
    const pressed: string[] = [];
    render(
      <ListRowTouchIcon
        title="Card"
        iconName="arrowReturn"
        testID="icon"
        onIconPress={hasIconPress ? () => pressed.push('icon') : undefined}
        onPress={hasRowPress ? () => pressed.push('row') : undefined}
      />,
    );

    // `splice(0)` also empties the list, so the second expectation sees the tap on the title
    // alone.
    press(screen.getByTestId('icon'));
    expect(pressed.splice(0)).toEqual(onIcon);

    press(screen.getByText('Card'));
    expect(pressed).toEqual(onRow);
  },
);

test('a disabled row takes no presses', () => {
  // One mock stands for both handlers, so a single expectation covers them. It hides the `press`
  // helper above, hence the direct clicks.
  const press = jest.fn();
  render(
    <ListRowTouchIcon
      title="Card"
      iconName="arrowReturn"
      testID="icon"
      disabled
      onIconPress={press}
      onPress={press}
    />,
  );

  fireEvent.click(screen.getByTestId('icon'));
  fireEvent.click(screen.getByText('Card'));
  expect(press).not.toHaveBeenCalled();
});
