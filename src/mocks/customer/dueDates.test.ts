import { RecurringTransferFrequency } from '~/api/types/enums';
import { getDueDates } from './dueDates';

const { EVERY_MONTH, END_OF_THE_MONTH, START_OF_THE_MONTH, EVERY_14TH_DAY } =
  RecurringTransferFrequency;

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-01-15T12:00:00Z') });
});
afterEach(() => jest.useRealTimers());

test.each([
  [
    'a 31st in shorter months',
    EVERY_MONTH,
    '2026-01-31',
    ['2026-02-02', '2026-03-02', '2026-03-31'],
  ],
  [
    'the last working days',
    END_OF_THE_MONTH,
    '2026-01-20',
    ['2026-01-30', '2026-02-27', '2026-03-31'],
  ],
  ['the first working days', START_OF_THE_MONTH, '2026-01-20', ['2026-02-02', '2026-03-02']],
  ['days that are past', EVERY_14TH_DAY, '2026-01-01', ['2026-01-15', '2026-01-29', '2026-02-12']],
])('a standing order pays on working days: %s', (_, frequency, firstDate, dates) => {
  const lastDate = frequency === EVERY_14TH_DAY ? '2026-02-20' : undefined;
  expect(getDueDates({ firstDate, lastDate, frequency }, '2026-03-31')).toEqual(dates);
});
