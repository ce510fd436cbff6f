import dayjs from 'dayjs';
import type { DateString } from '~/api/types/dates';
import { toDateTimeString } from '~/base/helpers/dates';

/** The days on which a payment can be made: from today to a year and a day from now. */
export const getPaymentWindow = (): { firstDay: DateString; lastDay: DateString } => {
  const now = dayjs();
  return {
    firstDay: toDateTimeString(now.toDate()),
    lastDay: toDateTimeString(now.add(1, 'year').add(1, 'day').toDate()),
  };
};
