/*
 * Checks the arithmetic behind the charts without rendering anything: round axis values, scales,
 * curves and their SVG paths, thinning of long series, and scroll geometry. Curves are built from
 * plain numbers by `toPoints`, which spaces them evenly.
 */
import {
  AreaChartCurveInterpolation,
  createCurve,
  createLevelCurve,
  matchCurves,
  mixCurves,
  type Point,
  toAreaEnd,
  toLinePath,
} from './curves';
import { createLinearScale, getTicks, type Interval, widenToRoundEnds } from './linearScale';
import { getScrollGeometry } from './scrollGeometry';
import { thinOut } from './thinOut';

// The count is a wish, the step is what gets rounded: -3 to 12 in 2 parts gives 7.5, which becomes
// 10, so only 0 and 10 lie inside.
test.each<[Interval, number, number[]]>([
  [[0, 100], 5, [0, 20, 40, 60, 80, 100]],
  [[0, 1], 10, [0, 0.1, 0.2, 0.3, 0.4, 0.5, 0.6, 0.7, 0.8, 0.9, 1]],
  [[-3, 12], 2, [0, 10]],
  [[101.3, 104.2], 5, [101.5, 102, 102.5, 103, 103.5, 104]],
  [[7, 7], 5, [7]],
  [[0, 10], 0, []],
])('%j has round values, %i asked for', (domain, count, ticks) => {
  expect(getTicks(domain, count)).toEqual(ticks);
});

// -41 to 212 in ten parts gives 25.3, rounded to a step of 20, hence -60 and 220. Equal ends have
// no step and stay as they are.
test.each<[Interval, Interval]>([
  [
    [3, 97],
    [0, 100],
  ],
  [
    [0.123, 0.987],
    [0.1, 1],
  ],
  [
    [-41, 212],
    [-60, 220],
  ],
  [
    [5, 5],
    [5, 5],
  ],
])('%j gets round ends %j', (domain, widened) => {
  expect(widenToRoundEnds(domain)).toEqual(widened);
});

test('values are placed in proportion, and in the middle when all are the same', () => {
  // The range runs from 200 to 0 because y grows downwards on the screen: 12.5 is a quarter of the
  // way up, at 150.
  const scale = createLinearScale([10, 20], [200, 0]);
  expect([10, 12.5, 20].map(scale.toPosition)).toEqual([200, 150, 0]);
  expect(createLinearScale([5, 5], [200, 0]).toPosition(5)).toBe(100);
});

const { CURVED, LINEAR } = AreaChartCurveInterpolation;
const toPoints = (values: readonly number[], distance = 10): Point[] =>
  values.map((y, index) => ({ x: index * distance, y }));

test('a smooth line passes through all points and never beyond two neighbours', () => {
  const points = toPoints([5, 9, 9, 2, 3, 30, 0]);
  const curve = createCurve(points, CURVED);
  expect([...curve.map(([start]) => start), curve.at(-1)?.[3]]).toEqual(points);
  // The outer pieces are left out, as their open ends have no second span to take a tangent from.
  for (const [start, startControl, endControl, end] of curve.slice(1, -1)) {
    for (const { y } of [startControl, endControl]) {
      expect(y).toBeGreaterThanOrEqual(Math.min(start.y, end.y));
      expect(y).toBeLessThanOrEqual(Math.max(start.y, end.y));
    }
  }
});

test('a line turns into one with more points without a jump', () => {
  // Two pieces meet six, so each of the two is cut into three, and the third one ends at the
  // middle point.
  const short = createCurve(toPoints([0, 90, 30], 45), CURVED);
  const long = createCurve(toPoints([1, 2, 3, 4, 5, 6, 7], 15), LINEAR);
  const { from, to } = matchCurves(short, long);
  expect(from).toHaveLength(to.length);
  // Still the short line, whose middle point lies between equally many pieces.
  expect(from[2]?.[3]).toEqual({ x: 45, y: 90 });
  expect(mixCurves(from, to, 0)).toEqual(from);
  expect(mixCurves(from, to, 0.5)[0]?.[0]).toEqual({ x: 0, y: 0.5 });
  expect(mixCurves(from, to, 1)).toEqual(long);
});

test('a level line has its area below it', () => {
  const level = createLevelCurve(90, 50);
  // The control points of a straight piece lie at its thirds, here 30 and 60 of 90.
  expect(toLinePath(level) + toAreaEnd(level, 100)).toBe('M0 50C30 50 60 50 90 50L90 100L0 100Z');
});

test('of many points, those that can be seen are drawn, extremes at their exact places', () => {
  const values = Array.from({ length: 2500 }, (_, index) => 100 + Math.sin(index / 40));
  values[777] = 3;
  values[1500] = 999;
  const points = toPoints(values, 390 / 2499);
  const seen = thinOut(points);
  // A width of 390 has 195 columns of 2, each keeping at most two points; with both ends that
  // makes 392.
  expect(seen.length).toBeLessThan(400);
  expect(seen).toEqual(
    expect.arrayContaining([points[0], points[777], points[1500], points[2499]]),
  );
  expect(seen.map(({ x }) => x)).toEqual([...seen].map(({ x }) => x).sort((a, b) => a - b));
  const few = toPoints([1, 2, 3]);
  // The very same array comes back, not a copy, when there are no more points than units of width.
  expect(thinOut(few)).toBe(few);
});

// Ten points have nine gaps: 300 / 9 is rounded down to 33, which fills 297. A hundred need 99 *
// 20 = 1980, which is 1680 more than the frame.
test.each([
  ['fit into the frame', 10, { stepDist: 33, showScroll: false, frameWidthOutput: 297 }],
  ['fill it exactly', 16, { stepDist: 20, showScroll: false, frameWidthOutput: 300 }],
  ['are wider', 100, { stepDist: 20, showScroll: true, canvasDistanceRange: 1680 }],
  ['are a single one', 1, { stepDist: 300, showScroll: false, frameWidthOutput: 300 }],
])('a chart scrolls only when its points %s', (_name, count, expected) => {
  expect(
    getScrollGeometry({ count, frameWidth: 300, scrollWidth: 100, minTouchDist: 20 }),
  ).toMatchObject(expected);
});
