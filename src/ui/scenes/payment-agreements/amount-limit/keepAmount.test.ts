import { keepAmount } from './keepAmount';

test.each([
  ['1500', '1500'],
  ['1.500', '1500'],
  ['1 500 000 NOK', '1500000'],
  ['1.500.000,50', '1500000,50'],
  ['1500,505', '1500,50'],
  ['1500.5', '1500.5'],
  ['1500.750', '1500.75'],
  [',', ''],
])('%s is a limit of %s', (text, amount) => {
  expect(keepAmount(text)).toBe(amount);
});
