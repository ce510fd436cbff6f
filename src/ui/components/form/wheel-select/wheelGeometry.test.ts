import { getWheelShape, transformHalfCircle } from './wheelGeometry';

test('a screen of 375 points takes slots of 50 points at 15.19 degrees each', () => {
  const measures = getWheelShape(375, 50);
  expect(measures.angleDistribution).toBeCloseTo(0.2651, 4);
  expect(measures).toMatchObject({ radius: 187.5, seperatorIndexOffset: 11 });
});

test.each([
  ['at the front', Math.PI / 2, 0, 0, 0],
  ['at the right edge', 0, 100, -100, Math.PI / 2],
  ['at the left edge', Math.PI, -100, -100, -Math.PI / 2],
  ['just behind the right edge', -0.0001, 100, -100, Math.PI / 2],
  ['just behind the left edge', Math.PI + 0.0001, -100, -100, (3 * Math.PI) / 2],
  ['far behind, right', -3, 200, -200, 0],
  ['far behind, left', 6, -200, -200, 0],
])('a slot stands %s', (_, angle, x, z, faceAngle) => {
  const place = transformHalfCircle(angle, 100);
  expect(place.x).toBeCloseTo(x, 1);
  expect(place.z).toBeCloseTo(z, 1);
  expect(place.faceAngle).toBeCloseTo(faceAngle, 1);
});
