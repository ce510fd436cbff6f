import { dateUtc, toDateTimeString } from '~/base/helpers/dates';

const DAYS_TO_CHOOSE_FROM = 14;

export type ExpiryDateTimeConfig = {
  readonly disabledExpiryDays: readonly string[];
  readonly maxDate: string;
  /** Of an order for which no day was chosen. */
  readonly fallbackExpiryDay: string;
};

/** Until when an order can stand: at most two weeks, and not on a day without a market. */
export const getExpiryDateTimeConfig = (
  nonBankingDays: readonly Date[],
  today = dateUtc(),
): ExpiryDateTimeConfig => {
  const disabledExpiryDays = nonBankingDays.map(toDateTimeString);
  const dayAfter = (days: number) => toDateTimeString(today.add(days, 'day').toDate());
  const maxDate = dayAfter(DAYS_TO_CHOOSE_FROM);
  const candidates = Array.from({ length: DAYS_TO_CHOOSE_FROM }, (_, index) => dayAfter(index + 1));
  return {
    disabledExpiryDays,
    maxDate,
    fallbackExpiryDay: candidates.findLast((day) => !disabledExpiryDays.includes(day)) ?? maxDate,
  };
};
