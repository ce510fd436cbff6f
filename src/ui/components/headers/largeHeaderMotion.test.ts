import { getLargeHeaderDistances, getLargeHeaderMotion } from './largeHeaderMotion';

const distances = getLargeHeaderDistances(47, 6);

test('the header collapses into the navigation bar', () => {
  expect(distances).toEqual({ collapse: 127, titleTravel: 117 });
});

const atRest = { plateShift: 0, titleShift: 0, titleScale: 1, iconShift: 0, iconScale: 1 };
const collapsed = {
  plateShift: -127,
  titleShift: -117,
  titleScale: 1 / 1.4,
  iconShift: -70.2,
  iconScale: 5 / 14,
  iconOpacity: 0,
};

test.each([
  ['at rest', 0, { ...atRest, iconOpacity: 1 }],
  ['where the icon starts to fade', 23.4, { plateShift: -23.4, iconOpacity: 1 }],
  ['where the icon has gone', 117, { plateShift: -117, iconOpacity: 0 }],
  ['collapsed', 140.4, collapsed],
  ['far down the list', 5000, collapsed],
  ['pulled down', -117, { ...atRest, plateShift: 46.8, titleShift: 46.8, iconShift: 46.8 }],
])('%s', (_, scrollY, expected) => {
  const motion = getLargeHeaderMotion(scrollY, distances);
  for (const [name, value] of Object.entries(expected)) {
    expect([name, motion[name as keyof typeof motion]]).toEqual([name, expect.closeTo(value, 5)]);
  }
});
