import { validateKidFromFormats } from './kidCheck';

const ten = (length: number) => [{ length, modulus: 10 }];
const eleven = (length: number) => [{ length, modulus: 11 }];

test.each([
  ['modulus 10', '2345676', ten(7), true],
  ['one wrong digit', '2345686', ten(7), false],
  ['two digits swapped', '2354676', ten(7), false],
  ['a letter', '23456a6', ten(7), false],
  ['modulus 11', '123456785', eleven(9), true],
  ['modulus 11 after a remainder of 0', '00140', eleven(5), true],
  ['two digits swapped under modulus 11', '123457685', eleven(9), false],
  ['a dash where there is no check digit', '0006-', eleven(5), true],
  ['a digit where there is no check digit', '00060', eleven(5), false],
  ['a dash before the end', '00-60', eleven(5), false],
  ['any other modulus counts as 11', '123456785', [{ length: 9, modulus: 0 }], true],
  ['a length that the receiver has not', '2345676', ten(8), false],
  ['only the first format of a length', '123456785', [...ten(9), ...eleven(9)], false],
  ['too short for any receiver', '018', ten(3), false],
])('%s', (_, kid, formats, isValid) => {
  expect(validateKidFromFormats(kid, formats)).toBe(isValid);
});
