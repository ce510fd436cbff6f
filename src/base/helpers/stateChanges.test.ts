import { renderHook } from '@testing-library/react';
import { useOnChangeFromToState, useOnChangeToState } from './stateChanges';

it('a change is noticed from any of the states named, once', () => {
  const changes: string[] = [];
  const { rerender } = renderHook(
    ({ value }) => {
      useOnChangeFromToState(value, [value])(['idle', 'failed'], 'busy', (to) =>
        changes.push(`from to ${to}`),
      );
      useOnChangeToState(value)('busy', () => changes.push('to'));
    },
    { initialProps: { value: 'idle' }, reactStrictMode: false },
  );
  rerender({ value: 'busy' });
  rerender({ value: 'busy' });
  rerender({ value: 'done' });
  rerender({ value: 'busy' });
  expect(changes).toEqual(['from to busy', 'to', 'to']);
});
