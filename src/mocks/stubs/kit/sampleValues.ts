/** Values that several stubs must agree on. */

export const acceptableMockNames = [
  'Astrid Holm',
  'Emil Kjær',
  'Hanne Winther',
  'Mads Nørgaard',
  'Sofie Dahl',
  'Thomas Friis',
] as const;

/** The demo bank. */
export const CLEARING_NUMBER = '6690';
export const BIC_CODE = 'TARNDK22';
export const BANK_NAME = 'Tarn Bank';

export const ACCOUNT_NUMBER = '1234567890';

/** Midnight, as this phone's clock has it, of the days that many records' dates are drawn around. */
export const END_OF_2017 = new Date(2017, 11, 31);
export const END_OF_2020 = new Date(2020, 11, 31);
