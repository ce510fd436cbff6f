import dayjs from 'dayjs';
import type { DateString } from '~/api/types/dates';

/** The banks of all countries keep the same time: Faroese payments are made in Denmark, too. */
const TIME_ZONE = 'Europe/Copenhagen';

let clock: Intl.DateTimeFormat | undefined;

const getClock = () => {
  clock ??= new Intl.DateTimeFormat('en-GB', {
    timeZone: TIME_ZONE,
    hourCycle: 'h23',
    year: 'numeric',
    month: '2-digit',
    day: '2-digit',
    hour: '2-digit',
    minute: '2-digit',
    second: '2-digit',
  });
  return clock;
};

/** What the bank's clock shows, as if it hung beside the phone: the phone may be far away. */
export const getLocalTimeAtBank = (now = new Date()): Date => {
  // Phones can't give the parts by name. In British English they come in this order.
  const [day, month, year, hour, minute, second] = getClock().format(now).match(/\d+/g) ?? [];
  return new Date(`${year}-${month}-${day}T${hour}:${minute}:${second}`);
};

/** Today at the bank. In UTC the day begins an hour or two too late. */
export const getBankDay = (now?: Date) =>
  dayjs(getLocalTimeAtBank(now)).format('YYYY-MM-DD') as DateString;
