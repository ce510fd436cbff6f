import { getPageIndex } from './getPageIndex';

test.each([
  ['at the start', 0, 411.42857142857144, 0],
  ['pulled before the start', -30, 375, 0],
  ['on the fourth page of a phone 1080 pixels wide', 1234.2857666015625, 411.42857142857144, 3],
  ['half a point into the next page', 375.5, 375, 2],
  ['beyond the last page', 1500, 375, 3],
])('%s', (_, offset, width, index) => {
  expect(getPageIndex(offset, width, 4)).toBe(index);
});
