import { fireEvent, render, screen } from '@testing-library/react';
import { Checkbox } from './Checkbox';
import { ListBoxCheckmarkView } from './ListBoxCheckmarkView';

test('a checkbox reports the value it is asked for, and keeps its own until it is given one', () => {
  const report = jest.fn();
  render(<Checkbox value={false} onPress={report} />);
  const checkbox = screen.getByRole('checkbox', { checked: false });

  fireEvent.click(checkbox);
  fireEvent.click(checkbox);

  expect(report.mock.calls).toEqual([[true], [true]]);
});

test('a disabled box can be neither chosen nor given up', () => {
  const report = jest.fn();
  render(<ListBoxCheckmarkView active hideCheckmark={false} disabled onPress={report} />);

  fireEvent.click(screen.getByRole('checkbox', { checked: true }));

  expect(report).not.toHaveBeenCalled();
});
