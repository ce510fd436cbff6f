import { getShownFraction } from './getShownFraction';

test('the bar is full once the bank has the file, whatever its size', () => {
  for (const total of [1, 10_000, 2_474_356, 2_715_791, 4_844_917]) {
    expect(getShownFraction({ progress: total, total, uploadReady: false })).toBeLessThan(1);
    expect(getShownFraction({ progress: total, total, uploadReady: true })).toBe(1);
  }
});
