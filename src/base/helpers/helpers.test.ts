import { convertToSectionList, sortBySelfServiceAgreement } from './lists';
import { truncateText } from './truncateText';
import { firstCharUpper, isObjectWithProperty, nilOrEmpty, notEmpty } from './values';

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
  expect([firstCharUpper('ærlig'), firstCharUpper('')]).toEqual(['Ærlig', '']);
});

it.each([
  ['abcdef', 4, 'abc…'],
  ['abc', 3, 'abc'],
  ['abc', 0, '…'],
  ['', 3, undefined],
])('%j fits into %d characters', (text, maxLength, expected) => {
  expect(truncateText(text, maxLength)).toBe(expected);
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
