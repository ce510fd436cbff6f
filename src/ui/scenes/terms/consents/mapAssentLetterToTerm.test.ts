import type { AssentLetter } from '~/api/types/terms';
import { mapAssentLetterToTerm } from './mapAssentLetterToTerm';

const labels = { paymentStatus: 'Payments', eSamtykke: 'Consent', acceptButtonText: 'Accept' };
const letter = { key: '1', text: '<p>Text</p>', accepted: true } as AssentLetter;

test.each([
  ['PaymentStatus', 'ESamtykke', 'Payments', 'Consent'],
  ['Bill', 'Marketing', '', ''],
  [undefined, undefined, '', ''],
] as const)('the content names %s and %s', (type, purpose, termCategory, termHeader) => {
  const term = mapAssentLetterToTerm({ ...letter, type, purpose }, labels);
  expect(term).toMatchObject({ termCategory, termHeader, status: 'ACCEPTED' });
});
