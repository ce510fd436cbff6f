import { createTransportKey, parsePin, xorHex } from './pinBlock';

test.each([
  [0x00, '01'],
  [0xff, 'fe'],
  [0x80, '80'],
  [0x13, '13'],
  [0x12, '13'],
])('byte %d of a transport key has an odd number of ones', (byte, expected) => {
  expect(createTransportKey(Uint8Array.of(byte))).toBe(expected);
});

test('what the shorter of two texts lacks counts as zero', () => {
  expect(xorHex('0fA0ff', 'f00a')).toBe('FFAAFF');
});

test.each([
  ['144729ffffffffff', '4729'],
  ['1C123456789012ff', '123456789012'],
])('the PIN in %s', (block, pin) => {
  expect(parsePin(block)).toBe(pin);
});

test('a block of another kind has no PIN', () => {
  expect(() => parsePin('44729fffffffffff')).toThrow('Only format 1 of ISO 9564 PIN allowed');
});
