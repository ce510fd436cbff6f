import { calcXYZTransform } from './calcXYZTransform';

test.each([
  // posY, expansion, scale, translateY, opacity
  [0, 0, 1, 0, 1],
  [120, 0, 0.9434, 7.92, 1],
  [240, 0, 0.8929, 15, 1],
  [360, 0, 0.8475, 21.36, 1],
  [480, 0, 0.8065, 27.1, 0],
  [480, 1, 1, 480, 1],
])('a card at %s of a list drawn up to %s', (posY, expansion, scale, translateY, opacity) => {
  const place = calcXYZTransform(posY, expansion);
  expect(place.scale).toBeCloseTo(scale, 3);
  expect(place.translateY).toBeCloseTo(translateY, 1);
  expect(place.opacity).toBe(opacity);
});
