import type { Dayjs } from 'dayjs';
import { RecurringTransferFrequency } from '~/api/types/enums';
import { dateUtc } from '~/base/helpers/dates';

const steps: Readonly<Record<RecurringTransferFrequency, readonly [number, 'day' | 'month']>> = {
  [RecurringTransferFrequency.EVERY_DAY]: [1, 'day'],
  [RecurringTransferFrequency.EVERY_WEEK]: [7, 'day'],
  [RecurringTransferFrequency.EVERY_14TH_DAY]: [14, 'day'],
  [RecurringTransferFrequency.EVERY_MONTH]: [1, 'month'],
  [RecurringTransferFrequency.START_OF_THE_MONTH]: [1, 'month'],
  [RecurringTransferFrequency.END_OF_THE_MONTH]: [1, 'month'],
  [RecurringTransferFrequency.EVERY_2_MONTHS]: [2, 'month'],
  [RecurringTransferFrequency.EVERY_3_MONTHS]: [3, 'month'],
  [RecurringTransferFrequency.EVERY_4_MONTHS]: [4, 'month'],
  [RecurringTransferFrequency.EVERY_6_MONTHS]: [6, 'month'],
  [RecurringTransferFrequency.EVERY_YEAR]: [12, 'month'],
};

const isWeekend = (day: Dayjs) => day.day() === 0 || day.day() === 6;

const toWorkingDay = (day: Dayjs, direction: 1 | -1): Dayjs =>
  isWeekend(day) ? toWorkingDay(day.add(direction, 'day'), direction) : day;

const placeInMonth = (day: Dayjs, frequency: RecurringTransferFrequency) => {
  switch (frequency) {
    case RecurringTransferFrequency.START_OF_THE_MONTH:
      return toWorkingDay(day.startOf('month'), 1);
    case RecurringTransferFrequency.END_OF_THE_MONTH:
      return toWorkingDay(day.endOf('month').startOf('day'), -1);
    default:
      return toWorkingDay(day, 1);
  }
};

type Schedule = {
  /** "YYYY-MM-DD" */
  readonly firstDate: string;
  readonly lastDate?: string;
  readonly frequency: RecurringTransferFrequency;
};

/** The days from today to the given one on which a standing order pays: working days only. */
export const getDueDates = (
  { firstDate, lastDate, frequency }: Schedule,
  until: string,
): readonly string[] => {
  const [count, unit] = steps[frequency];
  const today = dateUtc().format('YYYY-MM-DD');
  const end = lastDate && lastDate < until ? lastDate : until;
  const dates: string[] = [];
  // Each is counted from the first: a 31st would else become a 28th for good.
  for (
    let index = 0, planned = dateUtc(firstDate);
    planned.format('YYYY-MM-DD') <= end;
    index += 1
  ) {
    const date = placeInMonth(planned, frequency).format('YYYY-MM-DD');
    if (date >= today && date >= firstDate && date <= end) {
      dates.push(date);
    }
    planned = dateUtc(firstDate).add((index + 1) * count, unit);
  }
  return dates;
};
