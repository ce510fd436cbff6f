/*
 * Checks `debounce` on fake timers, first for a burst of calls, then for its final cancellation.
 */
import { debounce } from './debounce';

it('a debounced function makes the last of quick calls, and none once it is over', () => {
  jest.useFakeTimers();
  const callback = jest.fn();
  const debounced = debounce(callback, 300);
  for (const call of [1, 2, 3]) {
    debounced(call);
    jest.advanceTimersByTime(100);
  }
  // The last call came 100 ago, so this makes 299 of the 300.
  jest.advanceTimersByTime(199);
  expect(callback).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(callback.mock.calls).toEqual([[3]]);

  debounced(4);
  debounced.cancelForever();
  expect(debounced(5)).toBeUndefined();
  jest.runAllTimers();
  expect(callback).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
