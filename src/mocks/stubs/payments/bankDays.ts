import type { BankDay, ListBankDaysPayload, ListBankDaysResponse } from '~/api/types/payments';
import { type DateValue, dateUtc, readInUtc } from '~/base/helpers/dates';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';

const fake = createFakerInstance();

const DAY = 86_400_000;

const isWorkday = (date: Date) => date.getUTCDay() !== 0 && date.getUTCDay() !== 6;

/**
 * From the first point in time to the last. In UTC, as the days are written: by the phone's clock a
 * day would come twice when summer time begins, and weekends would be off until autumn.
 */
export const listDays = <Day>(
  first: DateValue,
  last: DateValue,
  makeDay: (date: Date, isBankDay: boolean) => Day,
): Day[] => {
  const days: Day[] = [];
  const end = readInUtc(last).valueOf();
  // A login asks for a year of them, twice: the date library would take long.
  for (let time = readInUtc(first).valueOf(); time <= end; time += DAY) {
    const date = new Date(time);
    days.push(makeDay(date, isWorkday(date)));
  }
  return days;
};

export const getDefaultLastDay = (): Date => dateUtc().add(30, 'day').toDate();

export const bankDayListStub = (first: DateValue, last: DateValue): BankDay[] =>
  listDays(first, last, (date, isBankDay) => ({
    date: date.toISOString().slice(0, 10),
    isBankDay,
  }));

export const listBankDaysResponse = ({
  listBankDaysRequest: { startDate, endDate },
}: {
  readonly listBankDaysRequest: Partial<ListBankDaysPayload>;
}): ListBankDaysResponse => ({
  listBankDaysResponse: {
    responseHeader: { requestId: fake.uuid(), responseCode: 200 },
    bankDaysList: bankDayListStub(startDate ?? Date.now(), endDate ?? getDefaultLastDay()),
  },
});
