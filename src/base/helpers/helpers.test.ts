import { aspectRatioFit } from './aspectRatioFit';
import { debounce } from './debounce';
import { allEqual, convertToSectionList, findBoolAttr, sortBySelfServiceAgreement } from './lists';
import { callSafely, firstCharUpper, isObjectWithProperty, nilOrEmpty, notEmpty } from './values';

it.each<[unknown, boolean, boolean]>([
  [undefined, true, true],
  [null, true, true],
  ['', true, false],
  [[], true, false],
  [{}, true, false],
  [0, false, true],
  [false, false, true],
  [[undefined], false, true],
])('%j: missing or empty %j, not empty %j', (value, isMissing, isFilled) => {
  expect([nilOrEmpty(value), notEmpty(value)]).toEqual([isMissing, isFilled]);
});

it('small rules', () => {
  expect(isObjectWithProperty({ a: undefined }, 'a')).toBe(true);
  expect(isObjectWithProperty({}, 'toString')).toBe(false);
  expect(callSafely(Math.max, 1, 2)).toBe(2);
  expect(callSafely(undefined)).toBeUndefined();
  expect([firstCharUpper('ærlig'), firstCharUpper('')]).toEqual(['Ærlig', '']);
  expect([allEqual([]), allEqual([1, 1]), allEqual([1, 2])]).toEqual([true, true, false]);
  const pairs = [['yes', 1] as const, [true, 2] as const, [true, 3] as const];
  expect(findBoolAttr<number>(pairs)).toBe(2);
  expect(aspectRatioFit(100, 50, 300, 100)).toEqual({ width: 200, height: 100 });
});

it('items without a place in the order come first', () => {
  const items = ['b', 'x', 'a', 'y'];
  expect(sortBySelfServiceAgreement(['a', 'b'], items, String)).toEqual(['x', 'y', 'a', 'b']);
  expect(items).toEqual(['b', 'x', 'a', 'y']);
});

it('sections come as their keys occur, after those with numbers', () => {
  const sections = convertToSectionList(
    (item) => item.charAt(0),
    ['b1', '2x', 'a1', '1x', 'b2'],
    (key) => `<${key}>`,
  );
  expect(sections).toEqual([
    { title: '<1>', data: ['1x'] },
    { title: '<2>', data: ['2x'] },
    { title: '<b>', data: ['b1', 'b2'] },
    { title: '<a>', data: ['a1'] },
  ]);
});

it('a debounced function makes the last of quick calls, and none once it is over', () => {
  jest.useFakeTimers();
  const callback = jest.fn();
  const debounced = debounce(callback, 300);
  for (const call of [1, 2, 3]) {
    debounced(call);
    jest.advanceTimersByTime(100);
  }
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
