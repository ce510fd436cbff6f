/*
 * Pins down how empty entries and errors affect the lines that rows show.
 */
import { getRecordLines, getValueLines, hasValue, type ListRowValue } from './listRowTexts';

// For a list, presence and lines can differ: one gap makes it count as absent, yet its filled
// lines are still returned.
test.each<[ListRowValue, boolean, string[]]>([
  ['Value', true, ['Value']],
  ['', false, []],
  [undefined, false, []],
  [['Value 1', 'Value 2'], true, ['Value 1', 'Value 2']],
  [['Value 1', '', 'Value 3'], false, ['Value 1', 'Value 3']],
  [[], true, []],
])('the value %j counts as one: %s', (value, isPresent, lines) => {
  expect(hasValue(value)).toBe(isPresent);
  expect(getValueLines(value)).toEqual(lines);
  expect(getValueLines(value, 'Missing')).toEqual(['Missing']);
});

// `hasMore` is measured on the record even under an error: four lines with a limit of 3 give true,
// an empty record gives false.
test.each([
  [['a', 'b'], undefined, ['a', 'b'], false],
  [['a', undefined, 'b', '', 'c'], undefined, ['a', 'b', 'c'], false],
  [['a', 'b', 'c', 'd'], undefined, ['a', 'b', 'c'], true],
  [['a', 'b', 'c', 'd'], 'Missing', ['Missing'], true],
  [[], 'Missing', ['Missing'], false],
])('of the record %j with the error %s it shows %j', (textGroup, error, shownLines, hasMore) => {
  expect(getRecordLines(textGroup, 3, error)).toEqual({ shownLines, hasMore });
});
