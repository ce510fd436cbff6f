import type { BankDay, ListBankDaysPayload, ListBankDaysResponse } from '~/api/types/payments';
import { type DateValue, dateUtc, readInUtc, toDateTimeString } from '~/base/helpers/dates';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';

const fake = createFakerInstance();

const isWorkday = (date: ReturnType<typeof dateUtc>) => date.day() !== 0 && date.day() !== 6;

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
  for (let date = readInUtc(first); date.valueOf() <= end; date = date.add(1, 'day')) {
    days.push(makeDay(date.toDate(), isWorkday(date)));
  }
  return days;
};

export const getDefaultLastDay = (): Date => dateUtc().add(30, 'day').toDate();

export const bankDayListStub = (first: DateValue, last: DateValue): BankDay[] =>
  listDays(first, last, (date, isBankDay) => ({ date: toDateTimeString(date), isBankDay }));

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
