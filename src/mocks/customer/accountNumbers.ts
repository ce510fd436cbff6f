import { CLEARING_NUMBER } from '~/mocks/stubs/kit/sampleValues';
import { createAccountNumber } from './bankNumbers';
import { DemoAccount } from './DemoCustomer';
import { getDemoCountry } from './demoCountry';

const FIRST_SERIAL = 41_702_350;
const STEP = 137;

export const getNumberOf = (key: DemoAccount): string => {
  const serial = FIRST_SERIAL + Object.values(DemoAccount).indexOf(key) * STEP;
  return createAccountNumber(getDemoCountry(), CLEARING_NUMBER, serial);
};
