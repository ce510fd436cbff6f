/*
 * Makes payment notifications and answers requests for them. The list is drawn first and filtered
 * afterwards, so a narrower filter picks from the same run of types and dates instead of drawing
 * new ones.
 */
import { GiroTypeDK } from '~/api/types/enums';
import { money } from '~/mocks/stubs/kit/amounts';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { getLocalCurrency } from '~/mocks/stubs/kit/localCurrency';
import { acceptableMockNames } from '~/mocks/stubs/kit/sampleValues';
import { stub } from '~/mocks/stubs/kit/stub';

export const fiNotificationStub = stub((fake, overrides) => {
  const formType = fake.pick([GiroTypeDK.type71, GiroTypeDK.type73, GiroTypeDK.type75]);
  // Two fixed days, so that a date filter has something to tell apart: a start of 2020-06-01 keeps
  // the first and drops the second.
  const date = fake.coin() ? '2020-12-24' : '2020-05-01';
  return {
    fiNotificationsCombinedKey: fake.uuid(),
    agreementCombinedKey: fake.uuid(),
    date,
    company: fake.pick(acceptableMockNames),
    formType,
    fiNumber: String(fake.whole(10_000_000, 99_999_999)),
    payerNameAndAddress: fake.pick(acceptableMockNames),
    notifications: [fake.words(5)],
    paymentId: String(fake.whole(100_000_000_000_000, 999_999_999_999_999)),
    amount: money(fake.whole(100, 1000), getLocalCurrency()),
    fee: money(fake.whole(10, 100), getLocalCurrency()),
    ...overrides,
  };
});

type Filter = {
  /**
   * Matched against `formType`. An empty list lets nothing through.
   */
  readonly cardTypes: readonly string[];
  /**
   * Both dates are compared as text, which is right only for the form year-month-day. A missing or
   * empty one falls back to a bound far outside the drawn days.
   */
  readonly startDate?: string;
  readonly endDate?: string;
};

/** The end day itself is left out. */
const isWithinDateRange = (date: string, { startDate, endDate }: Filter) =>
  date >= (startDate || '2000-01-01') && date < (endDate || '2050-01-01');

export const listFiNotificationsResponseStub = ({ filter }: { filter: Filter }) => {
  // Starts anew on each request. Ten is the most that can come back, and none is possible.
  const fake = createFakerInstance();
  return Array.from(
    { length: 10 },
    () => fiNotificationStub({}, fake) as { formType: string; date: string },
  ).filter(
    ({ formType, date }) => filter.cardTypes.includes(formType) && isWithinDateRange(date, filter),
  );
};

export const exportFiNotificationsResponseStub = () => ({});
