import type { DateString } from '~/api/types/dates';
import { dateUtc, toDateTimeString } from '~/base/helpers/dates';
import { getBankDay } from './bankClock';

/** The days on which a payment can be made: from today to a year and a day from now. */
export const getPaymentWindow = (): { firstDay: DateString; lastDay: DateString } => {
  const firstDay = getBankDay();
  const lastDay = dateUtc(firstDay).add(1, 'year').add(1, 'day').toDate();
  return { firstDay, lastDay: toDateTimeString(lastDay) };
};
