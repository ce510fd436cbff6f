import { RecurringTransferFrequency } from '~/api/types/enums';
import { dateUtc } from '~/base/helpers/dates';
import { createAccountNumber } from './bankNumbers';
import { getDemoCountry } from './demoCountry';
import { getDueDates } from './dueDates';
import type { DatedMovement, Movement } from './movements';

const MONTHS_AHEAD = 2;

const texts = {
  DK: { name: 'Ratepension', interval: 'Sidst i hver måned' },
  FO: { name: 'Eftirlønaruppsparing', interval: 'Seinast í hvørjum mánaði' },
  NO: { name: 'Pensjonssparing', interval: 'Sist i hver måned' },
  SE: { name: 'Pensionssparande', interval: 'Sist i varje månad' },
} as const;

/** Of a pension, the bank tells in words how often it is paid. */
export const getPensionInterval = () => texts[getDemoCountry()].interval;

export const PENSION_FREQUENCY = RecurringTransferFrequency.END_OF_THE_MONTH;

/** What the customer saves every month for their old age. */
export const getPension = (): Movement => {
  const country = getDemoCountry();
  const text = texts[country].name;
  const bank = '6690';
  const other = {
    name: text,
    addressLines: ['', ''],
    // A Norwegian account number begins with it.
    clearingNumber: country === 'NO' ? '' : bank,
    accountNumber: createAccountNumber(country, bank, 88_104_227),
  } as const;
  return { text, value: -1000, way: { kind: 'standingOrder', other, isPension: true } };
};

export const getPensionPayments = (): DatedMovement[] =>
  getDueDates(
    { firstDate: dateUtc().format('YYYY-MM-DD'), frequency: PENSION_FREQUENCY },
    dateUtc().add(MONTHS_AHEAD, 'month').format('YYYY-MM-DD'),
  ).map((date) => ({ ...getPension(), key: `pension-${date}`, date }));
