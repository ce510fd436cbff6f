import { getCharSlotStatus, getSlotTransition } from './charSlotRules';
import type { CharSlotStatus, PinInputStatus } from './pinInputStatus';

const row = (status: PinInputStatus, values: string[] | undefined, focus: boolean) =>
  [0, 1, 2, 3].map((index) => getCharSlotStatus({ index, values, focus, status })).join(' ');

test.each<[PinInputStatus, string[] | undefined, boolean, string]>([
  ['Default', ['1', '2'], true, 'Full Full Active Default'],
  ['Default', ['1', '2'], false, 'Full Full Default Default'],
  ['Default', ['1', '2', '3', '4'], true, 'Full Full Full Full'],
  ['Failed', ['1', '2', '3', '4'], false, 'Full Full Full Full'],
  ['Default', undefined, true, 'Default Default Default Default'],
  ['Reset', ['1', '2', '3', '4'], false, 'Reset Reset Reset Reset'],
  ['Hidden', [], true, 'Standby Standby Standby Standby'],
])('%s with %j, focus %s', (status, values, focus, expected) => {
  expect(row(status, values, focus)).toBe(expected);
});

const wave = (from: CharSlotStatus, to: CharSlotStatus) =>
  [0, 1, 2, 3].map((index) => {
    const transition = getSlotTransition({ from, to, index, totalCharSlots: 4 });
    return (
      transition &&
      `${transition.motions.join('+')} ${transition.delay}${transition.reports ? ' reports' : ''}`
    );
  });

test('dots come in a wave, and go back to empty from the last to the first', () => {
  expect(wave('Standby', 'Default')).toEqual(
    [0, 100, 200, 300].map((time) => `animateToDefault ${time}`),
  );
  expect(wave('Full', 'Reset')).toEqual([
    'animateToActiveNoRing 400',
    'animateToDefault 300 reports',
    'animateToDefault 200',
    'animateToDefault 100',
  ]);
  expect(wave('Reset', 'Default')).toEqual([undefined, undefined, undefined, undefined]);
});

test.each<CharSlotStatus>(['Full', 'Active', 'Default', 'Reset', 'Standby'])(
  'every dot tells when it has shown a success that it came to from %s',
  (from) => {
    const motion = from === 'Full' ? 'animateSuccess' : 'animateToFull+animateSuccess';
    expect(wave(from, 'Success')).toEqual(
      [0, 100, 200, 300].map((time) => `${motion} ${time} reports`),
    );
  },
);
