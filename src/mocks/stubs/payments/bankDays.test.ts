/*
 * Checks the lists of days: no gap or repetition over a clock change, closed weekends, and an
 * empty list for a reversed range or an unreadable date.
 */
import { foreignTransferListStub } from '~/mocks/stubs/foreignTransfers/listForeignTransferDaysResponse';
import { bankDayListStub } from './bankDays';

/**
 * A date without a time is read as midnight in UTC, so its weekday must be read in UTC too.
 */
const toWeekday = (date: string) => new Date(date).getUTCDay();

test('days run over the change to summer time without a repetition, and close on weekends', () => {
  const days = bankDayListStub('2026-03-27', '2026-04-06');
  expect(days.map(({ date }) => Number(date.slice(-2)))).toEqual([
    27, 28, 29, 30, 31, 1, 2, 3, 4, 5, 6,
  ]);
  for (const { date, isBankDay } of days) {
    // The date stands on both sides so that a failure names the day.
    expect([date, isBankDay]).toEqual([date, ![0, 6].includes(toWeekday(date))]);
  }
});

test.each([
  ['2024-04-08', '2024-04-01', 0],
  ['2024-04-01', '2024-04-01', 1],
  ['no date', '2024-04-01', 0],
  ['2024-04-01', 'no date', 0],
])('from %s to %s there are %i days', (first, last, count) => {
  expect(foreignTransferListStub(first, last)).toHaveLength(count);
});
