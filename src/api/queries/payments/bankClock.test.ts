/*
 * Pins the bank's clock to fixed moments on both sides of midnight, in winter and summer time.
 */
import { getBankDay, getLocalTimeAtBank } from './bankClock';

test.each([
  ['shortly before midnight in winter', '2026-12-22T22:59:59Z', '2026-12-22'],
  ['at midnight in winter', '2026-12-22T23:00:00Z', '2026-12-23'],
  ['at midnight in summer', '2026-06-30T22:00:00Z', '2026-07-01'],
])('%s', (_, now, expected) => {
  expect(getBankDay(new Date(now))).toBe(expected);
});

test("the time is the bank's, wherever the phone is", () => {
  // Copenhagen is an hour ahead of UTC in December, so 13:00:05 becomes 14:00:05.
  const time = getLocalTimeAtBank(new Date('2026-12-23T13:00:05Z'));
  expect([time.getHours(), time.getMinutes(), time.getSeconds()]).toEqual([14, 0, 5]);
});
