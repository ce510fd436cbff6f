import { readTypedAmount } from './readTypedAmount';

test.each([
  ['12,50 kr.', 12.5],
  ['12.5', 12.5],
  ['100,-', 100],
  ['12:50', 12.5],
  [',5', 0.5],
  ['1.000', 1000],
  ['1 000', 1000],
  ['1\u00a0000 000,25', 1000000.25],
  ['1\u202f000 kroner', 1000],
  ['1’000.50', 1000.5],
  ["1'000", 1000],
  ['1.234,50', 1234.5],
  ['1,250,000.25', 1250000.25],
  ['1,234.567', 1234.567],
  ['0,125', 0.125],
  ['1234.567', 1234.567],
  ['12 50', undefined],
  ['12 kr. 50 øre', undefined],
  ['1.2.3', undefined],
  ['-50', undefined],
  ['kr.', undefined],
  [',', undefined],
  ['', undefined],
])('"%s" is the amount %p', (text, amount) => {
  expect(readTypedAmount(text)).toBe(amount);
});

test.each([
  ['12,345', ',', ',', 12.345],
  ['12,345', ',', '.', 12.345],
  ['12,345', '.', '.', 12345],
  // An English app on a Danish phone, whose number pad has no point.
  ['12,345', '.', ',', undefined],
  ['12.345', '.', ',', 12.345],
  ['12.345', ',', ',', 12345],
  ['12.345', ',', '.', undefined],
  ['1,250,000', ',', '.', 1250000],
  ['1.234,567', ',', '.', 1234.567],
])(
  '"%s" where decimals follow "%s", and "%s" on the keyboard, is %p',
  (text, sign, key, amount) => {
    expect(readTypedAmount(text, sign, key)).toBe(amount);
  },
);
