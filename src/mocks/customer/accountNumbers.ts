import { CLEARING_NUMBER } from '~/mocks/stubs/kit/sampleValues';
import { createAccountNumber } from './bankNumbers';
import { DemoAccount } from './DemoCustomer';
import { getDemoCountry } from './demoCountry';

const FIRST_SERIAL = 41_702_350;
const STEP = 137;

/** The bank numbers its accounts in the order in which they were opened. */
export const getNumberAt = (position: number): string =>
  createAccountNumber(getDemoCountry(), CLEARING_NUMBER, FIRST_SERIAL + position * STEP);

export const getNumberOf = (key: DemoAccount): string =>
  getNumberAt(Object.values(DemoAccount).indexOf(key));
