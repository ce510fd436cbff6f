import { getDisplayedOffset, getStripOffset } from './swipeGeometry';

test.each([
  [40, 0],
  [-100, -100],
  [-270, -270],
  [-275, -274],
  [-280, -278],
  [-330, -288],
])('a row dragged by %d stands at %d', (drag, offset) => {
  expect(getDisplayedOffset(drag, -270)).toBeCloseTo(offset);
});

test('an open row shows each action in its own place, and one action no wider than its button', () => {
  const strips = [0, 1, 2].map((index) =>
    getStripOffset(-240, { index, count: 3, buttonWidth: 80 }),
  );
  expect(strips).toEqual([-80, -160, -240]);
  expect(getStripOffset(-200, { index: 0, count: 1, buttonWidth: 80 })).toBe(-80);
});
