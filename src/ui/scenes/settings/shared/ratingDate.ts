import { createLogger } from '~/app/createLogger';
import { readSetting } from '~/app/storage/readSetting';
import { StorageKey } from '~/app/storage/StorageKey';
import { storeSecurely } from '~/app/storage/secureDeviceStorage';
import { dateUtc, toDateTimeString } from '~/content/formatting/dates';

const logger = createLogger('ratingDate');

/** When the customer is asked next, counted in calendar months from today. */
export const scheduleRating = async (months: number) => {
  const date = dateUtc().add(months, 'month').format('YYYY-MM-DD');
  await storeSecurely(StorageKey.RATING_DATE, date).catch((error) => logger.warn(String(error)));
};

/** Customers know the app for a month before the first question. */
export const isRatingDue = async () => {
  const date = await readSetting<string>(StorageKey.RATING_DATE);
  if (!date) {
    await scheduleRating(1);
    return false;
  }
  // Days in this form compare as texts.
  return toDateTimeString(Date.now()) >= date;
};
