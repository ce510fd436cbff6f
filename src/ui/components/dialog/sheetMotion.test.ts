/*
 * Checks both easings with a travel of 100 each way; the alert's 20.8 is 1 + 99 × 0.2.
 */
import { easeActionSheetDrag, easeAlertDrag } from './sheetMotion';

it.each([
  ['an action sheet', easeActionSheetDrag, 100, 100],
  ['an action sheet', easeActionSheetDrag, -100, -20],
  ['an alert', easeAlertDrag, -100, -100],
  ['an alert', easeAlertDrag, 100, 20.8],
])(
  '%s dragged by a finger moves on its way out, and resists the other way',
  (_, ease, travel, expected) => {
    expect(ease(travel)).toBeCloseTo(expected);
  },
);
