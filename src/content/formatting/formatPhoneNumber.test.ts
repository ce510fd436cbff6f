import { formatPhoneNumber } from './formatPhoneNumber';

test.each([
  { input: { number: ' 2345 6789 ', countryCode: 'DK' }, text: '23 45 67 89', prefix: '+45 ' },
  {
    input: { number: '0701234567', countryPrefix: '46' },
    text: '070 1 234  56  7',
    prefix: '+46 ',
  },
  {
    input: { number: '40612345', countryCode: 'NO', countryPrefix: '45' },
    text: '40 61 23 45',
    prefix: '+47 ',
  },
  { input: { number: '234567', countryCode: 'FO' }, text: '23 45 67', prefix: '+298 ' },
  { input: { number: '234567', countryPrefix: '299' }, text: '23 45 67', prefix: '+299 ' },
  { input: { number: '2345', countryCode: 'DK' }, text: '23 45  ', prefix: '+45 ' },
  { input: { number: ' 030 1234', countryCode: 'DE' }, text: ' 030 1234', prefix: '' },
  { input: { number: '030 1234' }, text: '030 1234', prefix: '' },
])('$input is written "$text"', ({ input, text, prefix }) => {
  expect(formatPhoneNumber(input)).toBe(text);
  expect(formatPhoneNumber({ ...input, options: { showCountryPrefix: true } })).toBe(
    `${prefix}${text}`,
  );
});
