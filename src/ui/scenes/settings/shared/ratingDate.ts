import { createLogger } from '~/app/createLogger';
import { StorageKey } from '~/app/storage/StorageKey';
import { getSecurely, storeSecurely } from '~/app/storage/secureDeviceStorage';
import { dateUtc, toDateTimeString } from '~/content/formatting/dates';

const logger = createLogger('ratingDate');

const warn = (error: unknown) => logger.warn(String(error));

/** When the customer is asked next, counted in calendar months from today. */
export const scheduleRating = async (months: number) => {
  const date = dateUtc().add(months, 'month').format('YYYY-MM-DD');
  await storeSecurely(StorageKey.RATING_DATE, date).catch(warn);
};

/** Customers know the app for a month before the first question. */
export const isRatingDue = async () => {
  const date = await getSecurely<string>(StorageKey.RATING_DATE).catch(warn);
  if (!date) {
    await scheduleRating(1);
    return false;
  }
  // Days in this form compare as texts.
  return toDateTimeString(Date.now()) >= date;
};
