import { readAmountText } from './AmountInputScreenReader';

test.each([
  ['12,50 kr.', 12.5],
  ['12.5', 12.5],
  ['1.000', 1000],
  ['1.000,50', 1000.5],
  ['1 000,50', 1000.5],
  ['1,250,000.25', 1250000.25],
  ['kr.', 0],
])('with a screen reader, "%s" is the amount %d', (text, amount) => {
  expect(readAmountText(text)).toBe(amount);
});
