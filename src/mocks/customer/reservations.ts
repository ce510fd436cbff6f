/*
 * Makes up two pending charges for the salary account and none for any other key. The place in the
 * list is also the number of days back, so the first is dated today and the second yesterday.
 */
import { dateUtc } from '~/base/helpers/dates';
import { DemoAccount } from './DemoCustomer';
import { getDemoCustomer } from './getDemoCustomer';
import type { DatedMovement } from './movements';

const FUEL_STATION = 4;

/** What a shop or hotel has asked for and not yet taken, the latest first. */
export const getReservations = (accountCombinedKey: string): readonly DatedMovement[] => {
  if (accountCombinedKey !== DemoAccount.SALARY) {
    return [];
  }
  const { texts, shops } = getDemoCustomer();
  // The empty text keeps the entry valid when the customer has fewer than five shops.
  const entries = [
    [shops[FUEL_STATION]?.name ?? '', -612.5],
    [texts.hotel, -1180],
  ] as const;
  return entries.map(([text, value], daysAgo) => ({
    key: `reservation-${daysAgo}`,
    date: dateUtc().subtract(daysAgo, 'day').format('YYYY-MM-DD'),
    text,
    value,
    way: { kind: 'reservation' },
  }));
};
