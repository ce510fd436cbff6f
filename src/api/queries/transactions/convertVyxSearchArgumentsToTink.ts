import dayjs from 'dayjs';
import type { DateString } from '~/api/types/dates';
import type { TransactionSearchArguments } from '~/api/types/transactions';

const readLocalDay = (date: DateString) => {
  const { year, month, day } = /^(?<year>\d+)-(?<month>\d+)-(?<day>\d+)/.exec(date)?.groups ?? {};
  return dayjs(new Date(Number(year), Number(month) - 1, Number(day)));
};

/** The customer searches by days of the phone's own calendar; the other banks take moments. */
export const convertVyxSearchArgumentsToTink = (searchArguments?: TransactionSearchArguments) => {
  if (!searchArguments) {
    return {};
  }
  const { fromDate, toDate } = searchArguments;
  return {
    startDate: fromDate ? readLocalDay(fromDate).valueOf() : null,
    endDate: toDate ? readLocalDay(toDate).endOf('day').startOf('second').valueOf() : null,
  };
};
