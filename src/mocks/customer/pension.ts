import { RecurringTransferFrequency } from '~/api/types/enums';
import { dateUtc } from '~/base/helpers/dates';
import { createAccountNumber } from './bankNumbers';
import { getDemoCountry } from './demoCountry';
import { getDueDates } from './dueDates';
import type { DatedMovement, Movement } from './movements';

const MONTHS_AHEAD = 2;

const names = {
  DK: 'Ratepension',
  FO: 'Eftirlønaruppsparing',
  NO: 'Pensjonssparing',
  SE: 'Pensionssparande',
} as const;

export const PENSION_FREQUENCY = RecurringTransferFrequency.END_OF_THE_MONTH;

/** What the customer saves every month for their old age. */
export const getPension = (): Movement => {
  const country = getDemoCountry();
  const text = names[country];
  const bank = '6690';
  const other = {
    name: text,
    addressLines: ['', ''],
    // A Norwegian account number begins with it.
    clearingNumber: country === 'NO' ? '' : bank,
    accountNumber: createAccountNumber(country, bank, 88_104_227),
  } as const;
  return { text, value: -1000, way: { kind: 'standingOrder', other } };
};

export const getPensionPayments = (): DatedMovement[] =>
  getDueDates(
    { firstDate: dateUtc().format('YYYY-MM-DD'), frequency: PENSION_FREQUENCY },
    dateUtc().add(MONTHS_AHEAD, 'month').format('YYYY-MM-DD'),
  ).map((date) => ({ ...getPension(), key: `pension-${date}`, date }));
