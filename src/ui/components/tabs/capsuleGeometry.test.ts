/*
 * Checks the capsule's shape and the strip's scroll targets as plain calculations, without
 * rendering.
 */
import { getCapsuleShape, getOffsetToShow } from './capsuleGeometry';

const cells = [
  { x: 20, width: 60 },
  { x: 80, width: 100 },
  { x: 180, width: 30 },
];

// Half way, the centres 50 and 130 give 90 and the reaches 10 and 30 give 20. Past the end the
// centre runs on, 195 + 0.2 * 65 = 208, while the reach is held at 0 instead of going negative.
test.each([
  ['the first tab', 0, { center: 50, reach: 10 }],
  ['half way to the second', 0.5, { center: 90, reach: 20 }],
  ['a tab narrower than the capsule is high', 2, { center: 195, reach: 0 }],
  ['beyond the last tab', 2.2, { center: 208, reach: 0 }],
])('the capsule lies around %s', (_, pageOffset, shape) => {
  expect(getCapsuleShape(pageOffset, cells)).toEqual(shape);
});

test('a strip with one tab has its capsule around it', () => {
  expect(getCapsuleShape(0, cells.slice(0, 1))).toEqual({ center: 50, reach: 10 });
  expect(getCapsuleShape(0, [])).toEqual({ center: 0, reach: 0 });
});

// On the right, 330 + 100 - 375 + 20 = 75; on the left, 100 - 20 = 80.
test.each([
  ['in view', 100, 0, undefined],
  ['beyond the right edge', 330, 0, 75],
  ['beyond the left edge', 100, 150, 80],
])('a tab %s', (_, x, offset, target) => {
  const strip = { offset, width: 375, paddingLeft: 20, paddingRight: 20 };
  expect(getOffsetToShow({ x, width: 100 }, strip)).toBe(target);
});
