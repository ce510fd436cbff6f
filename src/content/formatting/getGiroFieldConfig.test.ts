import type { GiroTypeDK } from '~/api/types/enums';
import getGiroFieldConfig from './getGiroFieldConfig';

test.each<{ giroType: GiroTypeDK; creditor: string; valid: boolean }>([
  { giroType: '01', creditor: '2345678', valid: true },
  { giroType: '01', creditor: '23456789', valid: false },
  { giroType: '15', creditor: '63456789', valid: true },
  { giroType: '71', creditor: '63456789', valid: false },
  { giroType: '71', creditor: '73456789', valid: true },
])('slip $giroType with creditor $creditor is valid: $valid', ({ giroType, creditor, valid }) => {
  expect(getGiroFieldConfig(giroType).creditorId.validFirstLetter(creditor)).toBe(valid);
});

test('an unknown slip is refused', () => {
  expect(() => getGiroFieldConfig('99' as GiroTypeDK)).toThrow('Unknown giro type: 99');
});
